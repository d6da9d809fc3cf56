export type School = {
  /** Its place in `SCHOOL_TYPES`. */
  schoolType: 0 | 1;
  college_name: string;
  /** `NO_ID` while the name is only typed. */
  college_id: number;
};

/** What the student has filled in. */
export type Lead = School & {
  name: string;
  phone: string;
  forward_year: string;
  /** In the order in which they were tapped. */
  forward_country_arr: number[];
};

/** What the account already knows, in the server's words. */
export type LeadAccount = {
  tel_guest?: number | string | null;
  buniv_name?: string | null;
  buniv_id?: number | string | null;
  year_cust?: number | string | null;
  forward_country?: (number | string)[] | null;
  is_abroad?: number | string | null;
};

/** Each server path has its own code for the two types. */
export const SCHOOL_TYPES = [
  { label: '国内本科', college_type: 1, school_type: 1 },
  { label: '海外本科', college_type: 2, school_type: 0 },
] as const;

export const NO_ID = -1;
const ABROAD = 1;
export const PHONE_LENGTH = 11;
const CHANNEL = '960014';

export const EMPTY_LEAD: Lead = {
  name: '',
  phone: '',
  schoolType: 0,
  college_name: '',
  college_id: NO_ID,
  forward_year: '',
  forward_country_arr: [],
};

const withoutSpaces = (text: string) => text.replace(/\s/g, '');

const isWholePhone = (phone: string) => withoutSpaces(phone).length === PHONE_LENGTH;

export const maskPhone = (phone: string) => phone && `${phone.slice(0, 3)}****${phone.slice(7)}`;

/** Everything but the name, which the account may not have from the student. */
export const leadOf = (account: LeadAccount): Omit<Lead, 'name'> => ({
  phone: String(account.tel_guest ?? ''),
  schoolType: Number(account.is_abroad) === 1 ? 1 : 0,
  college_name: withoutSpaces(account.buniv_name ?? ''),
  // Without a school it is 0 or empty, which is no choice yet.
  college_id: Number(account.buniv_id) || NO_ID,
  forward_year: String(account.year_cust || ''),
  forward_country_arr: (account.forward_country || []).map(Number),
});

/** Why the lead can't be sent yet, or null. `hasSuggestions`: the server knows schools by that name. */
export function objectionTo(
  lead: Lead,
  hasSuggestions: boolean,
  shownPhone = lead.phone,
): string | null {
  const { phone, schoolType, college_name, college_id, forward_year, forward_country_arr } = lead;
  const isTaken = college_id !== NO_ID;
  if (!phone) return '请填写手机号!';
  if (schoolType !== ABROAD && !isTaken) return '请选择本科院校学院!';
  if (schoolType === ABROAD && (!college_name || (!isTaken && hasSuggestions))) {
    return '请选择学校或填写学校名称!';
  }
  if (!forward_year) return '请选择本科入学年份！';
  if (forward_country_arr.length === 0) return '请选择至少一个留学意向地区！';
  if (![shownPhone, phone].every(isWholePhone)) return '手机号填写错误，请重新填写!';
  return null;
}

export const leadFields = (lead: Lead) => ({
  school_type: SCHOOL_TYPES[lead.schoolType].school_type,
  school: lead.college_name,
  bacherlor_in_year: lead.forward_year,
  area_study: lead.forward_country_arr.join(','),
  phone: withoutSpaces(lead.phone),
  wx_num: '',
  channel_code: CHANNEL,
  ...(lead.name && { name: lead.name }),
  ...(lead.college_id !== NO_ID && { sch_id: lead.college_id }),
});
