/** Where the device keeps how far its guides have come. */
export const guideFlags = {
  // The coach marks, once they were shown.
  majorList: 'majorListStepGuideShown',
  sameSchool: 'caseSquareSameSchoolGuideShown',
  // The tour after a login: its bar, once that was closed, and a `guideStatus` each for the other two.
  bar: 'showGuideBar',
  modal: 'showGuideModalStatus',
  homeEntry: 'showHomeGuideEntryStatus',
} as const;

export const guideStatus = { pending: 1, done: 2 } as const;
