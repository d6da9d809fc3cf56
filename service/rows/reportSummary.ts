import type { AdmissionReport } from '../data/reports.ts';
import { pageUrl } from '../hosts.ts';
import { marksText } from './marksText.ts';

/** An admission report in figures, as the pages of universities and programmes show it. */
export function reportSummary({ id, programme, applied, admitted, medianDays }: AdmissionReport) {
  const { university, direction } = programme;
  return {
    report_id: id,
    title: `${university.name}${direction.name}`,
    cname_clss: direction.name,
    applymajortypedetailid: direction.id,
    sample_count: applied,
    pass_count: admitted,
    fail_count: applied - admitted,
    pass_rate: Math.round((admitted * 1_000) / (applied || 1)) / 10,
    diffdays: medianDays,
    admission_guide: `建议均分：<b>${marksText(programme)}</b>。<br>多数录取在前两批发出，材料齐全后请尽早递交。`,
    url: pageUrl(`admissionReport?id=${id}&showLoading=false`),
  };
}
