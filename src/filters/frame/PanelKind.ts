import { createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { colors } from '#/ui/theme';
import { listCount } from '../count/listCount';
import type { CountSource } from '../types';

/** What differs between the panels of the lists, of a report and of a school search. */
export type PanelKind = {
  /** Of what is chosen, and of the button that confirms. */
  blue: string;
  /** Behind a chosen chip. */
  chosenFill: string;
  /** A chip that isn't chosen. */
  chip: ViewStyle;
  /** A point of the foot's design on this phone. */
  unit: number;
  /** Of the panel with a programme's further filters. */
  more: { height: number; chipWidth: number; gap: number };
  /** Does a panel that opens for a search word count at once? */
  countsOnOpening: boolean;
  countSource: (typeName: string, newTypeName: string) => CountSource;
  /** Does the number follow the list's total while the panel is open? */
  followsTotal: boolean;
};

/** So wide that `count` of them fit in a row, and whole: a row that is full to the last fraction breaks on some phones. */
export const chipWidth = (room: number, count: number) => Math.max(0, Math.floor(room / count));

/** Three chips a row beside the groups. */
export const CHIP_WIDTH = chipWidth(WIDTH - 150, 3);

const LISTS: PanelKind = {
  blue: colors.deepBlue,
  chosenFill: '#EEF0FA',
  chip: { backgroundColor: '#FAFAFA' },
  unit: 1,
  more: { height: 400, chipWidth: chipWidth(WIDTH - 140, 3), gap: 5 },
  countsOnOpening: true,
  countSource: listCount,
  followsTotal: false,
};

/** Screens other than the lists wrap their panels in it. */
export const PanelKindContext = createContext(LISTS);
export const usePanelKind = () => useContext(PanelKindContext);
