import { ClickTypes } from '#/api/analytics';
import { newRouteTo } from '#/navigation/newRouteTo';
import { type FooterPage, footerRecord } from '#/ui/detail/footerRecord';
import type { AdmissionReportSummary } from '../records';

/** Opens the whole report, on the records of the page that shows its summary. */
export function openReport({ report_id, url }: AdmissionReportSummary, pageData?: FooterPage) {
  footerRecord(pageData)(ClickTypes.ReportDetail, { related_id: report_id });
  newRouteTo(url);
}
