import { COMPETITIONS } from '../data/competitions.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import type { Fields } from '../family.ts';
import { families } from './index.ts';

const ask = <T>(path: string, fields: Fields) =>
  families[path]?.({ fields, headers: new Headers() }) as T;

test('a college has as many cases in the list, on its board and among its majors', () => {
  type Board = { record_info: { offer_count: number }; case_list: unknown[] };
  type Page = { major: { majors: { success_num: number }[] } };
  const rows = ask<{ data: { id: number; case_count: number }[] }>('record/index', {
    per_page: '100',
  }).data;
  expect(rows).toHaveLength(HOME_UNIVERSITIES.length);
  for (const { id, case_count } of rows) {
    const { record_info, case_list } = ask<Board>('record/detail', { id });
    const { majors } = ask<Page>('collegelib/app/allMajors', { school_id: id }).major;
    const ofMajors = majors.reduce((sum, { success_num }) => sum + success_num, 0);
    expect([id, record_info.offer_count, case_list.length, ofMajors]).toEqual([
      id,
      case_count,
      case_count,
      case_count,
    ]);
  }
});

test("the calendar has competitions and posts on the days that the libraries' pages name", () => {
  type Race = { name: string; start_enroll: string; end_enroll: string };
  type Post = { fullname: string; job_name: string; internship_time: string };
  const on = (time: string) =>
    ask<Record<string, unknown>>('calendar/show', { day: time.slice(0, 10), type: '6,7' });

  for (const { id } of COMPETITIONS) {
    const { name, start_enroll, end_enroll } = ask<Race>('competition/app/view', {
      id_compete: id,
    });
    expect(on(start_enroll).competition).toContainEqual(expect.objectContaining({ name, type: 1 }));
    expect(on(end_enroll).competition).toContainEqual(expect.objectContaining({ name, type: 2 }));
  }
  const { fullname, job_name, internship_time } = ask<Post>('internship/show', { id: '1' });
  expect(on(internship_time).internship).toContainEqual({
    company_name: fullname,
    internship_type: 1,
    jobs: expect.arrayContaining([{ job_name }]),
  });
});
