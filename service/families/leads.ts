/*
 * Serves the form for booking a call: its choices of year and country, suggestions for the home
 * university, the values already known of the user, and the booking itself. Booked phones are kept
 * in memory, so a restart forgets them.
 */
import { HOME_UNIVERSITIES, HOME_UNIVERSITIES_ABROAD } from '../data/homeUniversities.ts';
import { REGIONS } from '../data/regions.ts';
import { type Call, type Family, Refusal } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { containsWord } from '../find/containsWord.ts';

const YEARS = 8;
const SUGGESTIONS = 20;

/**
 * Holds the phones just as the app sends them, so the same number written differently counts as
 * another one.
 */
const booked = new Set<unknown>();

const colleges = ({ fields: { keyword, college_type } }: Call) =>
  (String(college_type) === '2' ? HOME_UNIVERSITIES_ABROAD : HOME_UNIVERSITIES)
    .filter(({ name, ename }) => containsWord(keyword, name, ename))
    .slice(0, SUGGESTIONS)
    .map(({ id, name }) => ({ id, college_name: name }));

/** The form in which students ask to be called. */
export const leads: Family = {
  'clue/calcyear': () => {
    const year = new Date().getFullYear();
    // The years run backwards from the current one: 2025 would give 2025 down to 2018.
    return {
      forward_country_conf: REGIONS.map(({ id, name }) => ({ name, value: id })),
      list: Array.from({ length: YEARS }, (_, back) => year - back),
    };
  },

  /** An empty text for whoever has told nothing. */
  'v3/user/personalinfo': ({ user }) => {
    const { preference, preference_format, mobile } = user?.info ?? {};
    // Guests end here too, since their info falls back to an empty object.
    if (!preference || !preference_format) return '';
    const { is_abroad, intention_area } = preference_format.data;
    return {
      tel_guest: mobile,
      buniv_name: preference.college_name,
      buniv_id: preference.college_id,
      year_cust: new Date().getFullYear() - 3,
      forward_country: idsIn(intention_area).map(Number),
      is_abroad,
    };
  },

  'colleges/listorder': colleges,
  'colleges/list': colleges,

  'clue/addcluebym': ({ fields: { phone } }) => {
    if (booked.has(phone)) return new Refusal('您已预约过，顾问老师会尽快与您联系');
    booked.add(phone);
    return {};
  },
};
