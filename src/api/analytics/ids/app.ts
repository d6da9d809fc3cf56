/** Ids that only the app sends. */
export const appClickTypes = {
  phoneModal: 430,
  MajorListGuideMask: 431,
  CaseSquareSameSchoolGuideMask: 432,
  LoginGuideBar: 433,
  InviteExperts: 434,
  WenJuanClose: 435,
  MajorCourseCardToggle: 436,
  MajorCourseFilter: 437,
  MajorCourseConsult: 438,
  PreLoginPopup: 439,
} as const;

/**
 * Pages have a lookup of their own, so these numbers must differ from other page ids, not from
 * click ids.
 */
export const appPageNames = {
  LoginPop: 148,
  MajorCourseList: 149,
} as const;
