import { adaptW, BASE_COLOR } from '#/core/device/layout';
import { colors } from '#/ui/theme';
import { reportCount } from '../count/reportCount';
import { CHIP_WIDTH, type PanelKind } from '../frame/PanelKind';

/** The look and the count of the panels over a report's result. */
export const REPORT: PanelKind = {
  blue: BASE_COLOR,
  chosenFill: '#EEF5FF',
  chip: { backgroundColor: colors.white, boxShadow: '0 1px 6px #2C5AA029' },
  unit: adaptW(1),
  more: { height: adaptW(300), chipWidth: CHIP_WIDTH, gap: 10 },
  countsOnOpening: false,
  countSource: reportCount,
  followsTotal: false,
};
