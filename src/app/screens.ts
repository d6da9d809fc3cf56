import { screens as account } from '#/account/screens';
import { screens as web } from '#/features/web/screens';
import type { ScreenTable } from '#/navigation/screenProps';
import { BottomTabNavigator } from './tabs/BottomTabNavigator';

/** Every built screen by its route. A route that is missing here shows a plain page with its name. */
export const screens: ScreenTable = {
  tab: BottomTabNavigator,
  ...account,
  ...web,
};
