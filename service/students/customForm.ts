/** The questionnaire, as the app is told of it and its web page changes it. */
export type CustomForm = {
  form_id: number;
  is_submitted: boolean;
  exposure_count: number;
  last_close_at: string | null;
};

const forms = new Map<string, CustomForm>();

/** @param uid a student's `id_guest`, as a text */
export function customFormOf(uid: string): CustomForm {
  const form = forms.get(uid) ?? {
    form_id: 12,
    is_submitted: false,
    exposure_count: 0,
    last_close_at: null,
  };
  forms.set(uid, form);
  return form;
}
