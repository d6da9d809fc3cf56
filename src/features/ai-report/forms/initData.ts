/*
 * Builds the values a report form starts with, from the route's parameters and from the student's
 * stored profile. One table lists the fields and their profile keys, and both sources are read
 * through it, so the resulting forms share the same keys and hold strings. The profile is
 * requested only when the caller says the student is logged in; without that, or when the answer's
 * code isn't 0, the blank form stands in for it.
 */
import type { UserSchoolProfile } from '#/account/school/UserSchoolProfile';
import { api } from '#/api/catalogue';

/** Each field of a form, with the name that the student's stored profile has for it. */
const IN_PROFILE = {
  cust_school_id: 'buniv_id',
  cust_school_name: 'buniv_name',
  cust_major_id: 'bmajor_id',
  cust_major_name: 'bmajor_name',
  cust_major_class: 'bmajor_class_id',
  cust_gpa: 'cust_gpa',
} as const;

type Field = keyof typeof IN_PROFILE;
export type AiPickSchoolFormData = Record<Field, string>;
export type FormParams = Partial<AiPickSchoolFormData>;

declare module '#/navigation/screenProps' {
  interface RouteParams {
    aipickschoolv2: FormParams;
    pickschoolplan: FormParams;
  }
}

/**
 * Null and undefined become '', but 0 becomes '0', which counts as filled in.
 */
export const normalizeValue = (value: unknown) => String(value ?? '');

const formOf = (read: (field: Field) => unknown) =>
  Object.fromEntries(
    (Object.keys(IN_PROFILE) as Field[]).map((field) => [field, normalizeValue(read(field))]),
  ) as AiPickSchoolFormData;

export const EMPTY_FORM = formOf(() => '');

const mapRouteParams = (params: FormParams) => formOf((field) => params[field]);
const mapUserSchoolInfo = (profile: UserSchoolProfile | null) =>
  formOf((field) => profile?.[IN_PROFILE[field]]);

/** A major's class alone is nothing to show. */
const hasFormData = (form: AiPickSchoolFormData) =>
  Object.values({ ...form, cust_major_class: '' }).some(Boolean);

export const hasAiPickSchoolRouteParams = (params: FormParams) =>
  hasFormData(mapRouteParams(params));

async function getAiPickSchoolUserSchoolInfo(): Promise<AiPickSchoolFormData> {
  const { code, data } = await api.getUserSchoolInfo<UserSchoolProfile>();
  return code === 0 ? mapUserSchoolInfo(data) : EMPTY_FORM;
}

export const getAiPickSchoolInitData = async (params: FormParams, isLoggedIn = false) => ({
  routeData: mapRouteParams(params),
  userSchoolInfo: isLoggedIn ? await getAiPickSchoolUserSchoolInfo() : EMPTY_FORM,
});
