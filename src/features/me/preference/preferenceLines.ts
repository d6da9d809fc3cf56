import type { PreferenceTexts } from '#/account/types';
import { isSet } from '#/core/values/isSet';

/** What the student has told, or a mark for what is missing. */
export type Piece = { text: string; isMissing?: boolean };

const told = (text: string): Piece => ({ text });
const missing = (text: string): Piece => ({ text, isMissing: true });

/** The other countries don't count: without a region of their own they say too little. */
export const isPreferenceEmpty = (data: PreferenceTexts) =>
  ![
    data.college_name,
    data.major_name,
    data.gpa,
    data.intention_area_title,
    data.id_clss_title,
  ].some(isSet);

function studiesOf({ major_name, gpa, is_abroad }: PreferenceTexts): Piece[] {
  if (isSet(major_name)) {
    return [told(major_name), isSet(gpa) ? told(`${gpa}分`) : missing('GPA待完善')];
  }
  return String(is_abroad) === '0' ? [missing('本科专业待完善')] : [];
}

/** Where the student comes from, line by line. */
export function backgroundLines(data: PreferenceTexts): Piece[][] {
  if (!isSet(data.college_name)) return [[missing('本科学校待完善')]];
  return [[told(data.college_name)], studiesOf(data)].filter((line) => line.length > 0);
}

/** Where the student wants to go. */
export function intentionLines(data: PreferenceTexts): Piece[][] {
  const regions = [data.intention_area_title, data.other_forward_country_title].filter(isSet);
  if (regions.length === 0) return [[missing('留学意向地区待完善')]];
  const { id_clss_title } = data;
  return [
    [told(regions.join('/'))],
    [isSet(id_clss_title) ? told(id_clss_title) : missing('意向方向待完善')],
  ];
}
