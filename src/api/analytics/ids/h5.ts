/** Ids of the service’s web pages, which report through the app when it hosts them. */
export const h5ClickTypes = {
  CareerAssessmentStartBtn: 9300,
  CareerAssessmentHistoryBtn: 9301,
  CareerAssessmentHistoryDialogClose: 9302,
  CareerAssessmentHistoryDialogPrimary: 9303,
  CareerAssessmentFormSelectAnswer: 9304,
  CareerAssessmentFormPrevQuestion: 9305,
  CareerAssessmentFormNextQuestion: 9306,
  CareerAssessmentHistoryCardClick: 9307,
  CareerAssessmentResultRetest: 9308,
  CareerAssessmentResultTabChange: 9309,
  appointment_submit: 9310,
  appointment_success: 9311,
  appointment_fail: 9312,
  appointment_popup_close: 9313,
} as const;

export const h5PageNames = {
  CareerAssessment: 9300,
  CareerAssessmentForm: 9301,
  CareerAssessmentResult: 9302,
  CareerAssessmentHistory: 9303,
} as const;
