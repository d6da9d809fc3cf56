import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import type { Option } from '../frame/OneOf';

export type InternshipOptions = Loose<{
  company_type: Option[];
  internship_location: Option[];
  grade: Option[];
  major_cate: { name: string; children?: Option[] | null }[];
}>;

type Summary = {
  /** 1: a company's post with a deadline. 2: a referral with the day of its posting. */
  internship_type: Id;
  internship_time: string;
  job_name: string;
  fullname: string;
  logo: string;
  company_type_format: string[];
  /** The grades that it suits. */
  session: string[];
  sub_cate_format: string;
  area_name: string;
};

export type InternshipListItem = { id: Id } & Loose<Summary>;

export type InternshipDetailRecord = Summary & {
  /** In months; 0 for any length. */
  duration: Id;
  site: string;
  profile: { content?: string | null }[];
  project_introduce: string;
  job_duty: string;
  job_require: string;
  post_way: string;
};

export const isReferral = ({ internship_type }: Loose<Pick<Summary, 'internship_type'>>) =>
  Number(internship_type) === 2;
