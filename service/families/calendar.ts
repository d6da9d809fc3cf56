/*
 * Serves a calendar of programme dates, competitions and internships, and lets students follow
 * programmes for chosen types of dates. What a student follows is decided in typesOf: a choice
 * stored in chosenTypes wins, even an empty one, and without it a programme followed elsewhere
 * counts for all types. The day view, the red points and the follow list all ask it. Following and
 * unfollowing here write to chosenTypes alone.
 */
import { EVENT_TYPES, eventsOn, programmesOf } from '../data/events.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Call, type Family, forUser, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { ALL_TYPES, chosenTypes, PROGRAMME_TYPES } from '../students/calendarTypes.ts';
import { isFollowed, PROGRAMME } from '../students/follows.ts';
import type { User } from '../students/users.ts';

/** The types of dates for which a student follows a programme. */
const typesOf = (user: User, id: number) =>
  chosenTypes(user).get(id) ?? (isFollowed(user, PROGRAMME, id) ? ALL_TYPES : []);

/**
 * Schools stand in the order of their first programme in the input, so the caller's order decides
 * theirs.
 */
const bySchool = (programmes: Programme[]) =>
  [...new Set(programmes.map(({ university }) => university))].map((school) => ({
    school,
    programmes: programmes.filter(({ university }) => university === school),
  }));

const twoDigits = (value: unknown) => String(value).padStart(2, '0');

/** A day's lists by their keys, for the call's filter and view. */
function listsOn(day: string, { fields, user }: Call) {
  // In the student's own calendar just the programmes followed for the type in question stay, so
  // without a user it is empty.
  const isOwn = Number(fields.calendar_type) === 2;
  const { programmes, competition, internship } = eventsOn(day);
  const schools = PROGRAMME_TYPES.map(({ id: type }) => {
    const isMarked = ({ id }: Programme) => Boolean(user && typesOf(user, id).includes(type));
    const listed = programmes[type - 1]?.filter((one) => !isOwn || isMarked(one)) ?? [];
    return bySchool(listed).map(({ school, programmes }) => ({
      college_id: school.id,
      univ_name: school.name,
      univ_logo: school.logo,
      majors: programmes.map((one) => ({
        id: one.id,
        major_cname: one.cname,
        follow_status: isMarked(one),
      })),
    }));
  });
  // Positions matter: the list for type id 1 comes first, and so on. In the student's own calendar
  // the competitions and internships have no list, so their keys get an empty array.
  const lists = isOwn ? schools : [...schools, competition, internship];
  const asked = idsIn(fields.type).map(Number);
  // Every event type gets its key, with an empty array if it wasn't asked for or has nothing that
  // day.
  return Object.fromEntries(
    EVENT_TYPES.map(({ id, key }) => [key, (asked.includes(id) && lists[id - 1]) || []]),
  );
}

export const calendar: Family = {
  'calendar/types': () => EVENT_TYPES.map(({ id, name }) => ({ id, name })),

  'calendar/show': (call) =>
    listsOn(String(call.fields.day).split('-').map(twoDigits).join('-'), call),

  'calendar/redPoint': (call) => {
    const { year, month } = call.fields;
    // Day 0 of the following month is the last day of this one. As Date counts months from 0,
    // passing 2 here means day 0 of March, which gives 28 or 29.
    const length = new Date(Number(year), Number(month), 0).getDate();
    // Each day goes through the same filter as the day view, so a point appears just where that
    // view would show something for the same fields.
    return Array.from({ length }, (_, index) =>
      [year, month, index + 1].map(twoDigits).join('-'),
    ).filter((day) => Object.values(listsOn(day, call)).some((list) => list.length > 0));
  },

  'calendar/getMajorEvents': forUser(({ user, fields }) => ({
    event_ids: typesOf(user, Number(fields.major_id)),
  })),

  'calendar/follow': forUser(({ user, fields }) => {
    const programme = PROGRAMMES.find(({ id }) => id === Number(fields.major_id));
    const asked = idsIn(fields.type).map(Number);
    // Filtering ALL_TYPES, not the asked ids, drops unknown and repeated ones and keeps a fixed
    // order.
    const types = ALL_TYPES.filter((id) => asked.includes(id));
    if (!programme) return new Refusal('该专业不存在');
    if (types.length === 0) return new Refusal('请选择要关注的类型');
    // An ended follow leaves an empty entry at its old position. Deleting it makes the programme
    // the newest follow again, while a change of types on a running follow keeps its place.
    if (typesOf(user, programme.id).length === 0) chosenTypes(user).delete(programme.id);
    chosenTypes(user).set(programme.id, types);
    return {};
  }),

  /** Without a type all of them end. */
  'calendar/unFollow': forUser(({ user, fields }) => {
    const [id, ended] = [Number(fields.major_id), idsIn(fields.type).map(Number)];
    const left = typesOf(user, id).filter((type) => ended.length > 0 && !ended.includes(type));
    // An empty list is stored too. If the entry were deleted, typesOf would fall back to the
    // general follow and could bring all types back.
    chosenTypes(user).set(id, left);
    return {};
  }),

  /** The newest follow first. The answer doesn't say which page it is. */
  'calendar/followMajors': forUser(({ user, fields }) => {
    // Entries with no types left are ended follows and are skipped. The lookup by id - 1 needs
    // programme ids that count up from 1 in list order. After the reversal, a school stands where
    // its newest follow puts it.
    const followed = [...chosenTypes(user).keys()]
      .filter((id) => typesOf(user, id).length > 0)
      .reverse()
      .flatMap((id) => PROGRAMMES[id - 1] ?? []);
    const rows = bySchool(followed).map(({ school, programmes }) => ({
      id: school.id,
      univ_col_id: school.id,
      univ_name: school.name,
      univ_logo: school.logo,
      majors: programmes.map(({ id: major_id, cname }) => ({
        major_id,
        major_cname: cname,
        events: PROGRAMME_TYPES.map(({ id, name }) => ({
          id,
          type_name: name,
          followed: typesOf(user, major_id).includes(id),
        })),
      })),
    }));
    // Pages and totals count schools, not programmes.
    const { data, total, last_page } = pageOf(rows, fields);
    return { total, last_page, data };
  }),

  'calendar/colleges': ({ fields }) =>
    UNIVERSITIES.filter(({ name, ename, abbr }) =>
      containsWord(fields.keyword, name, ename, abbr),
    ).map(({ id, name }) => ({ id, univ_name: name })),

  'calendar/majors': ({ fields }) =>
    programmesOf(Number(fields.univ_col_id)).map(({ id, cname }) => ({ id, major_cname: cname })),

  'calendar/addLog': () => ({}),
};
