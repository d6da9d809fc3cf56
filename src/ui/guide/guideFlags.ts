/** Where the device keeps that a coach mark was shown. */
export const guideFlags = {
  majorList: 'majorListStepGuideShown',
  sameSchool: 'caseSquareSameSchoolGuideShown',
} as const;
