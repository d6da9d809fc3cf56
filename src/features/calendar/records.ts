import type { Loose } from '#/core/values/Loose';

/** Its name is the server's alone. */
export type CalendarEventType = { id: number; name: string };

export const COMPETITION = 6;
export const INTERNSHIP = 7;

/** Sets of types travel as texts, in the order in which they were chosen. */
export const ALL_TYPES = '1,2,3,4,5,6,7';
export const PROGRAMME_TYPES = '1,2,3,4,5';

export const CalendarKind = { public: 1, own: 2, followedList: 3 } as const;

export type EventProgramme = { id: number } & Loose<{
  major_cname: string;
  /** Followed for the type of the list that it stands in. */
  follow_status: boolean;
}>;

/** A school with programmes, a competition, or a company with jobs: the type of its list says which. */
export type CalendarEvent = Loose<{
  college_id: number;
  univ_name: string;
  univ_logo: string;
  majors: EventProgramme[];

  id_compete: number;
  name: string;
  cate_name: string;
  /** 1: registration opens. */
  type: number | string;

  company_name: string;
  /** 1: a well-known company; otherwise a referral. */
  internship_type: number | string;
  jobs: Loose<{ job_name: string }>[];
}>;

/** In the order of the types' ids, from 1. */
export const EVENT_KEYS = [
  'major_start',
  'major_end',
  'major_interview',
  'major_research',
  'major_offer',
  'competition',
  'internship',
] as const;

export type CalendarDayEvents = Loose<Record<(typeof EVENT_KEYS)[number], CalendarEvent[]>>;

export type FollowedProgramme = { major_id: number } & Loose<{
  major_cname: string;
  events: { id: number; type_name: string; followed?: boolean | null }[];
}>;

export type CalendarFollowedSchool = { id: number; univ_col_id: number } & Loose<{
  univ_name: string;
  univ_logo: string;
  majors: FollowedProgramme[];
}>;
