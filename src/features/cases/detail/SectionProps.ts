import type { AnalyticsEvent } from '#/api/analytics';
import type { CaseDetail } from './CaseDetail';

/** What a case's page gives each of its sections. */
export type SectionProps = {
  id: string;
  detail: CaseDetail;
  /** Records a tap and opens its address. */
  go: (address: string, click: Partial<AnalyticsEvent>) => void;
};
