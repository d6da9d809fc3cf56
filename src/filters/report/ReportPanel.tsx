/*
 * Hands the report's look and count source down through context, so that panels built for other
 * lists can be reused inside it without extra props.
 */
import type { ReactNode } from 'react';
import { adaptW, BASE_COLOR } from '#/core/device/layout';
import { colors } from '#/ui/theme';
import { reportCount } from '../count/reportCount';
import { CHIP_WIDTH, type PanelKind, PanelKindContext } from '../frame/PanelKind';

/**
 * Being one constant object, it doesn't make the context's readers render again whenever
 * ReportPanel does.
 */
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

/** Around each panel of a report's result: its look and its own count. */
export const ReportPanel = ({ children }: { children: ReactNode }) => (
  <PanelKindContext value={REPORT}>{children}</PanelKindContext>
);
