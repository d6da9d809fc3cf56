/*
 * Asks several handlers about the same fact and expects the same answer, so that pages, lists, the
 * calendar and the assistant cannot drift apart. Requests go through `ask` straight to the
 * `families` table, without a server. Expected values mostly come from a second answer or from the
 * data, not from literals. The types inside the tests name just the fields that are read there.
 */
import { rate } from '../assistant/recommend.ts';
import { reasonText } from '../assistant/words.ts';
import { COMPETITIONS } from '../data/competitions.ts';
import { nth } from '../data/dice.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import type { Update } from '../feeds/updates.ts';
import { planComparison } from '../rows/planRows.ts';
import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';
import { register, type User } from '../students/users.ts';
import { families } from './index.ts';

/**
 * The cast is not checked at run time. An unknown path gives undefined and a refusal comes back as
 * an ordinary value, so a wrong request shows up only where the test reads its result.
 */
const ask = <T>(path: string, fields: Fields = {}, user?: User) =>
  families[path]?.({ fields, headers: new Headers(), user }) as T;

test('a college has as many cases in the list, on its board and among its majors', () => {
  type Board = { record_info: { offer_count: number }; case_list: unknown[] };
  type Page = { major: { majors: { success_num: number }[] } };
  const rows = ask<{ data: { id: number; case_count: number }[] }>('record/index', {
    per_page: '100',
  }).data;
  // Guards the page size above: with more than 100 colleges, the rows would no longer cover them
  // all.
  expect(rows).toHaveLength(HOME_UNIVERSITIES.length);
  for (const { id, case_count } of rows) {
    const { record_info, case_list } = ask<Board>('record/detail', { id });
    const { majors } = ask<Page>('collegelib/app/allMajors', { school_id: id }).major;
    const ofMajors = majors.reduce((sum, { success_num }) => sum + success_num, 0);
    // The id stands in both arrays only so that a failure names the college.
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
  // The calendar is asked for a whole day, so the time of day is cut off and the first ten
  // characters remain.
  const on = (time: string) =>
    ask<Record<string, unknown>>('calendar/show', { day: time.slice(0, 10), type: '6,7' });

  for (const { id } of COMPETITIONS) {
    const { name, start_enroll, end_enroll } = ask<Race>('competition/app/view', {
      id_compete: id,
    });
    // A day may hold other competitions as well, so the entry only has to be among them. Type 1
    // marks the first day of enrolment, type 2 the last.
    expect(on(start_enroll).competition).toContainEqual(expect.objectContaining({ name, type: 1 }));
    expect(on(end_enroll).competition).toContainEqual(expect.objectContaining({ name, type: 2 }));
  }
  const { fullname, job_name, internship_time } = ask<Post>('internship/show', { id: '1' });
  // The company may offer further jobs that day, which `arrayContaining` allows; the other fields
  // must match exactly.
  expect(on(internship_time).internship).toContainEqual({
    company_name: fullname,
    internship_type: 1,
    jobs: expect.arrayContaining([{ job_name }]),
  });
});

test("a programme's page, its updates and the comparison state the same changes and interview", () => {
  type Page = {
    base: { include_interview_type?: string };
    record_list?: { field_id: number; check_time: string; new_value: string }[];
  };
  type News = Update & { content: { total?: number; currentFee?: number; money_type?: string } };
  let compared = 0;
  for (const { id } of PROGRAMMES) {
    const { base, record_list = [] } = ask<Page>('mini/v2/major/getMajorInfo', {
      majorid: id,
    });
    const { list } = ask<{ list: News[] }>('focus/frontend/home/detailIndex', {
      feeds_type: 2,
      id,
      per_page: 30,
    });
    const told = list.flatMap(({ module_type, create_time, content }) => {
      const { total, currentFee, money_type } = content;
      // Both texts are built for each update and `module_type` picks one: 5 a changed fee, 7 a
      // changed IELTS total. Another type finds nothing and is dropped below. A total of 7 created
      // on 2026-03-01 becomes "2026-03-01 雅思总分7", the form that the notices on the page take.
      const text = { 5: `学费调整为${currentFee}${money_type}。`, 7: `雅思总分${total}` }[
        module_type
      ];
      return text ? [`${create_time.slice(0, 10)} ${text}`] : [];
    });
    const noticed = record_list
      .filter(({ field_id }) => [4, 5].includes(field_id))
      .map(({ check_time, new_value }) => `${check_time} ${new_value}`);
    // The updates may stop earlier than the notices, but those present must be the first ones, in
    // the same order. An empty list passes here, which is why `compared` counts along.
    expect(told).toEqual(noticed.slice(0, told.length));
    compared += told.length;

    const { data } = ask<{ data: { include_interview: string }[] }>('majorcompair/index', {
      ids: String(id),
    });
    // The page leaves the field out where the comparison has an empty text.
    expect(data[0]?.include_interview).toBe(base.include_interview_type ?? '');
  }
  // Without this floor the test would still pass if the updates lost their fees and scores
  // altogether.
  expect(compared).toBeGreaterThan(100);
});

test('the assistant, a page and a comparison name the same marks, and a report has no more offers than the university', () => {
  type Page = { limit: string; appoffer_report: { admission_guide: string; pass_count: number } };
  // Lacks a home university on purpose: each of the two below is added in turn, so that one
  // programme is asked about for different backgrounds.
  const student = {
    major: nth(HOME_MAJORS, 0),
    gpa: 85,
    experiences: { internship: [], competition: [], scientific: [] },
    interests: {},
  };
  const homes = HOME_UNIVERSITIES.filter(({ name }) => ['南京大学', '深圳大学'].includes(name));
  for (const programme of PROGRAMMES.slice(0, -1)) {
    const { id } = programme;
    const page = ask<Page>('mini/v2/major/getMajorInfo', { majorid: id });
    const { data } = ask<{ data: { gpa: { value: string } }[] }>('majorcompair/index', {
      ids: String(id),
    });
    const marks = data[0]?.gpa.value;
    expect(page.limit).toContain(marks);
    expect(page.appoffer_report.admission_guide).toContain(marks);
    for (const home of homes) {
      const background = { ...student, home };
      const advice = reasonText(rate(programme, background), background);
      // The tier is the text after the last asterisk before the phrase, so bold marks stay out of
      // it. "**X的申请者通常需要均分85" gives X and 85, and the comparison must then contain "X85分". Advice
      // without such a sentence is not compared.
      const [, tier, mark] = /([^*]+)的申请者通常需要均分(\d+)/.exec(advice) ?? [];
      if (tier) expect(marks).toContain(`${tier}${mark}分`);
    }
    // Only the first year counts, and programmes without admission figures are passed over.
    const [year] = ukAdmissionsOf(programme);
    if (year) expect(page.appoffer_report.pass_count).toBeLessThanOrEqual(year.admission_count_cn);
  }
});

test('a followed programme is in the calendar until it is taken out there, and again after the next follow', () => {
  const user = register('13700000031');
  const follow = (status: number) =>
    ask('focus/frontend/Index/follow', { focus_item_id: '37', type: '2', status }, user);
  // Gives one number for each entry in the calendar's list: how many events of its first major are
  // followed. [5] is one entry with five such events, [] an empty calendar.
  const types = () =>
    ask<{ data: { majors: { events: { followed: boolean }[] }[] }[] }>(
      'calendar/followMajors',
      {},
      user,
    ).data.map(({ majors }) => majors[0]?.events.filter(({ followed }) => followed).length);

  follow(1);
  expect(types()).toEqual([5]);
  // With a type, only that one event goes, so 5 becomes 4. Without a type, as in the next request,
  // the whole programme goes.
  ask('calendar/unFollow', { major_id: '37', type: '2' }, user);
  expect(types()).toEqual([4]);
  ask('calendar/unFollow', { major_id: '37' }, user);
  expect(types()).toEqual([]);
  // Ending the follow and starting it anew brings back all five events, including those taken out
  // in the calendar.
  follow(0);
  follow(1);
  expect(types()).toEqual([5]);
  // An event followed in the calendar itself must not outlive the follow of its programme.
  ask('calendar/follow', { major_id: '37', type: '2' }, user);
  follow(0);
  expect(types()).toEqual([]);
});

test('a university costs what its cheapest programme does, and a class is the same on the page and in a plan', () => {
  type University = { tuition_fee_text: { fee: string } };
  for (const { id } of UNIVERSITIES.slice(0, -1)) {
    const { tuition_fee_text } = ask<University>('mini/v2/university/getBaseInfo', {
      schoolid: id,
    });
    const { list } = ask<{ list: { edu_fee: string }[] }>('mini/v2/university/getAllMajorV2', {
      schoolid: id,
    });
    const fees = list.map(({ edu_fee }) => Number.parseFloat(edu_fee));
    // `parseFloat` reads the number at the start of a fee and ignores a unit after it. For a
    // university without programmes the minimum would be Infinity, so the test would fail there
    // and name the id.
    expect([id, Number(tuition_fee_text.fee)]).toEqual([id, Math.min(...fees)]);
  }

  const american = PROGRAMMES.filter(({ university }) => university.region.name === '美国');
  // The chance and gear are the same for all, since only the columns about the class are compared.
  // The plan keeps the order of `american`, which lets the loop match columns by index.
  const plan = planComparison(american.map((programme) => ({ programme, chance: 50, gear: 2 })));
  const columns = plan.data as { is_stem?: string; avg_gpa?: string; avg_g?: string }[];
  for (const [index, { id }] of american.entries()) {
    const { project } = ask<{ project: { value: string }[] }>('mini/v2/major/getMajorInfo', {
      majorid: id,
    });
    const { is_stem, avg_gpa, avg_g } = columns[index] ?? {};
    expect(project.map(({ value }) => value)).toEqual(
      expect.arrayContaining([is_stem, avg_gpa, avg_g]),
    );
  }
});

test('without cases of its own a programme shows those of its class first', () => {
  type Case = { is_same: number; cname_cate: string; cname_clss: string };
  const programme = PROGRAMMES.find(
    ({ university, direction }) => university.abbr === 'Cambridge' && direction.name === '人工智能',
  );
  const cases = ask<Case[]>('mini/v2/case/scrollList', { major_id: programme?.id });
  // Fewer than three cases would fail too, because the lengths of the arrays have to match.
  expect(cases.slice(0, 3)).toMatchObject(Array(3).fill({ is_same: 0, cname_cate: '工科' }));
});

test("each of a school's offers is news once, and a consultant names as many on cards as on programmes", () => {
  type Case = { id_news: number; is_same: number; adviser: { id: number; help_count: number } };
  // Keeps the cases that belong to the school itself and drops those shown to fill up the list.
  const own = ask<Case[]>('mini/v2/case/scrollList', { univ_id: '1', page_size: '100' }).filter(
    ({ is_same }) => is_same,
  );
  const { list } = ask<{ list: Update[] }>('focus/frontend/home/detailIndex', {
    feeds_type: '1',
    id: '1',
    per_page: '100',
  });
  const told = list
    .filter(({ module_type }) => module_type === 3)
    .flatMap(({ id }) => ask<Case[]>('focus/frontend/home/restNews', { id, start_index: '0' }));
  // Comparing the ids in order catches an offer that is missing, repeated or moved.
  expect(told.map(({ id_news }) => id_news)).toEqual(own.map(({ id_news }) => id_news));

  const { booth_adviser } = ask<{ booth_adviser: Case['adviser'][] }>(
    'mini/v2/major/getMajorInfo',
    { majorid: '1' },
  );
  const onCards = own.find(({ adviser }) => adviser.id === booth_adviser[0]?.id)?.adviser;
  expect(onCards?.help_count).toBe(booth_adviser[0]?.help_count);
});
