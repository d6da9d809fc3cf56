import type { AdmissionReport } from '../data/reports.ts';
import { expectedGpa } from '../find/expectedGpa.ts';
import { pageUrl } from '../hosts.ts';

/** An admission report in figures, as the pages of universities and programmes show it. */
export function reportSummary({ id, programme, applied, admitted, medianDays }: AdmissionReport) {
  const { university, direction, average } = programme;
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
    admission_guide: `985、211背景建议均分<b>${average}</b>以上，其他院校建议<b>${expectedGpa(programme)}</b>以上。<br>多数录取在前两批发出，材料齐全后请尽早递交。`,
    url: pageUrl(`admissionReport?id=${id}&showLoading=false`),
  };
}
