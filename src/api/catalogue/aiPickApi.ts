/*
 * Serves two groups of requests through the same post: paths under ai/schoolchoice, many of them
 * tied to a dialog, and paths under bachelorEval for the report. No dialog or report is remembered
 * between calls, so the caller keeps the ids and passes them each time. Nothing here checks that a
 * fields object holds what its path needs.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** The AI school selection: by conversation, and by report. */
export const aiPickApi = {
  createdialog: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/createdialog', fields),
  // Takes the bare id and wraps it, so 42 is sent as { dialog_id: 42 }. Methods with a fields
  // parameter, such as deldialog, expect the caller to build that object.
  dialogdetail: <T>(dialog_id: Id) => post<T>('ai/schoolchoice/dialogdetail', { dialog_id }),
  deldialog: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/deldialog', fields),
  dialoglist: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/dialoglist', fields),
  dialogpreference: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/dialogpreference', fields),
  getsolution: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/getsolution', fields),
  addfeedback: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/addfeedback', fields),
  // Has a path of its own beside dialogpreference; the two are not interchangeable.
  savedialogpreference: <T>(fields: Fields = {}) =>
    post<T>('ai/schoolchoice/savedialogpreference', fields),
  addtochoice: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/addtochoice', fields),
  movefromchoice: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/movefromchoice', fields),
  getmajorapplyrecruit: <T>(major_id: Id) =>
    post<T>('ai/schoolchoice/getmajorapplyrecruit', { major_id }),
  getmajorcaselist: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/getmajorcaselist', fields),
  getmychoice: <T>(dialog_id: Id) => post<T>('ai/schoolchoice/getmychoice', { dialog_id }),
  getmychoicecompair: <T>(dialog_id: Id) =>
    post<T>('ai/schoolchoice/getmychoicecompair', { dialog_id }),
  getdialogsynopsis: <T>(dialog_id: Id) =>
    post<T>('ai/schoolchoice/getdialogsynopsis', { dialog_id }),
  checkcollegeranklib: <T>(cust_school_id: Id) =>
    post<T>('ai/schoolchoice/checkcollegeranklib', { cust_school_id }),
  // An ordinary post like its neighbours: no socket is opened here.
  sendWebsocket: <T>(fields: Fields = {}) => post<T>('ai/schoolchoice/sendWebsocket', fields),
  syncMajorRecommendReason: <T>(fields: Fields = {}) =>
    post<T>('ai/schoolchoice/syncMajorRecommendReason', fields),
  getchoicemajordetail: <T>(fields: Fields = {}) =>
    post<T>('ai/schoolchoice/getchoicemajordetail', fields),
  checkmajorclassconfiged: <T>(fields: Fields = {}) =>
    post<T>('ai/schoolchoice/checkmajorclassconfiged', fields),
  // The path is spelled differently from the method, so search for experienceConfig when looking
  // for it by its address.
  getexperienceconfig: <T>() => post<T>('ai/schoolchoice/experienceConfig'),
  // Posts to another path than addfeedback, so a change to one does not reach the other.
  saveDialogFeedback: <T>(fields: Fields = {}) =>
    post<T>('ai/schoolchoice/saveDialogFeedback', fields),

  generateReportForApp: <T>(fields: Fields = {}) =>
    post<T>('bachelorEval/generateReportForApp', fields),
  colleges: <T>(fields: Fields = {}) => post<T>('bachelorEval/colleges', fields),
  majors: <T>(fields: Fields = {}) => post<T>('bachelorEval/majors', fields),
  getDetail: <T>(fields: Fields = {}) => post<T>('bachelorEval/detail', fields),
  summary: <T>(fields: Fields = {}) => post<T>('bachelorEval/summary', fields),
  collegeFilterCount: <T>(fields: Fields = {}) =>
    post<T>('bachelorEval/collegeFilterCount', fields),
  majorFilterCount: <T>(fields: Fields = {}) => post<T>('bachelorEval/majorFilterCount', fields),
  evalDetailForUniv: <T>(fields: Fields = {}) => post<T>('bachelorEval/evalDetailForUniv', fields),
  // Its path has neither of the two prefixes, so a change made by prefix passes it by.
  updateguestinfowithpre: <T>(fields: Fields = {}) => post<T>('updateguestinfowithpre', fields),
  // The one method here that fixes its answer type instead of leaving it to the caller. Since
  // eval_id is optional, callers have to handle an answer without it.
  getAiPickSchoolV2DetailId: () => post<{ eval_id?: Id }>('bachelorEval/checkgenerateReportForApp'),
};
