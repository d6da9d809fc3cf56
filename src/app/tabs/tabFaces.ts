/*
 * Gives each tab its label, its icon and the id that a click on it is recorded under; the `Record`
 * over `TabName` makes the compiler refuse a tab that has no face.
 */
import { ClickTypes } from '#/api/analytics';
import type { TabName } from '#/navigation/tabs';
import { Compass, FileBadge, House, type Icon, School, UserRound } from '#/ui/icons';

type Face = { label: string; Icon: Icon; clickId: number };

export const tabFaces: Record<TabName, Face> = {
  home: { label: '首页', Icon: House, clickId: ClickTypes.Home },
  apply: { label: '院校', Icon: School, clickId: ClickTypes.BottomUniv },
  square: { label: 'OFFER', Icon: FileBadge, clickId: ClickTypes.BottomCaseSquare },
  course: { label: '发现', Icon: Compass, clickId: ClickTypes.BottomFind },
  me: { label: '我的', Icon: UserRound, clickId: ClickTypes.BottomMe },
};
