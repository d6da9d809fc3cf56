import { api } from '#/api/catalogue';

/** Each field of a form, with the name that the student's stored profile has for it. */
const IN_PROFILE = {
  cust_school_id: 'buniv_id',
  cust_school_name: 'buniv_name',
  cust_major_id: 'bmajor_id',
  cust_major_name: 'bmajor_name',
  cust_major_class: 'bmajor_class_id',
  cust_gpa: 'cust_gpa',
};

type Field = keyof typeof IN_PROFILE;
export type AiPickSchoolFormData = Record<Field, string>;
export type FormParams = Partial<AiPickSchoolFormData>;

declare module '#/navigation/screenProps' {
  interface RouteParams {
    aipickschoolv2: FormParams;
    pickschoolplan: FormParams;
  }
}

export const normalizeValue = (value: unknown) => String(value ?? '');

const formOf = (read: (field: Field) => unknown) =>
  Object.fromEntries(
    (Object.keys(IN_PROFILE) as Field[]).map((field) => [field, normalizeValue(read(field))]),
  ) as AiPickSchoolFormData;

export const EMPTY_FORM = formOf(() => '');

const mapRouteParams = (params: FormParams) => formOf((field) => params[field]);

/** A major's class alone is nothing to show. */
export const hasAiPickSchoolRouteParams = (params: FormParams) =>
  Object.values({ ...mapRouteParams(params), cust_major_class: '' }).some(Boolean);

async function getAiPickSchoolUserSchoolInfo(): Promise<AiPickSchoolFormData> {
  const { code, data } = await api.getUserSchoolInfo<Record<string, unknown>>();
  return code === 0 ? formOf((field) => data?.[IN_PROFILE[field]]) : EMPTY_FORM;
}

export const getAiPickSchoolInitData = async (params: FormParams, isLoggedIn = false) => ({
  routeData: mapRouteParams(params),
  userSchoolInfo: isLoggedIn ? await getAiPickSchoolUserSchoolInfo() : EMPTY_FORM,
});
