import type { AnalyticsEvent } from '#/api/analytics';

/** A screen's `postAnalyticsData`. */
export type PostRecord = (fields: Partial<AnalyticsEvent>) => void;
