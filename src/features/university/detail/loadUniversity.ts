/*
 * Loads what a university's page needs in one go and shapes it for sectionsOf. Five requests run
 * side by side; a refusal of one of the first four becomes the answer for the whole page, while
 * refused reports turn into empty lists. Missing lists are filled in here, so later code can read
 * their length without checks.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import type { Information } from '#/cards/detail/records';
import { askForCases, type CasePage } from '#/cards/detail/useCasePages';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { AdmissionReportSummary, ReportTypeGroup } from '#/cards/records';
import { handleHtml } from '#/core/text/handleHtml';
import type { UnivBaseInfo } from './UnivBaseInfo';

export type University = {
  baseInfo: UnivBaseInfo;
  information: Information;
  majors: readonly MajorListRow[];
  report: readonly AdmissionReportSummary[];
  reportFilter: readonly ReportTypeGroup[];
  /**
   * Kept as the whole answer with its code, while the other fields hold unwrapped data.
   */
  firstCases: CasePage;
};

type Reports = {
  reports?: AdmissionReportSummary[] | null;
  major_detail_ids?: ReportTypeGroup[] | null;
};

/** All of a university's page, or the first refusal. The page can do without its reports. */
export async function loadUniversity(id: Id): Promise<ApiResponse<University>> {
  const [base, information, programmes, firstCases, reports] = await Promise.all([
    api.getUnivBaseV2<UnivBaseInfo>(id),
    api.getUnivVideoV2<Information>(id),
    api.getUnivAllMajorV3<{ list?: MajorListRow[] | null }>(id),
    askForCases({ univ_id: id, from: 1 }, 1),
    api.getUnivReportList<Reports>(id),
  ]);
  // The search follows the order of this array and not that of arrival: if both the information
  // and the cases are refused, the message of the information wins.
  const refusal = [base, information, programmes, firstCases].find(({ code }) => code !== 0);
  // A base answer with code 0 but without data ends here too. Its code then stays 0, so callers
  // have to look at `data` and not just at the code.
  if (refusal || !base.data) return { ...(refusal ?? base), data: null };

  return {
    ...base,
    data: {
      baseInfo: { ...base.data, univ_info: handleHtml(base.data.univ_info ?? '') },
      information: information.data ?? {},
      majors: programmes.data?.list ?? [],
      report: reports.data?.reports ?? [],
      reportFilter: reports.data?.major_detail_ids ?? [],
      firstCases,
    },
  };
}
