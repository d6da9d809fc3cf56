/*
 * Serves and empties the list of what a student has looked at. The stored entries hold a type, an
 * id and a time; the type, less one, picks the place in KINDS or TILES, so the order of both
 * arrays must match the stored types. Guests get empty pages.
 */
import { ARTICLES } from '../data/articles.ts';
import { daysAgo } from '../data/calendar.ts';
import { CASES } from '../data/cases.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, forUser } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { pageOf } from '../fields/pageOf.ts';
import { articleRow } from '../rows/articleRow.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { programmeRow } from '../rows/programmeRow.ts';
import { caseTile, programmeTile, universityTile } from '../rows/quickRows.ts';
import { universityRow } from '../rows/universityRow.ts';
import { forgetSeen, recordSeen, seenIds, seenOf } from '../students/history.ts';

/**
 * Types 1 to 3 have tiles. Another type finds no entry here, and the detailed list is then empty.
 */
const TILES = [
  UNIVERSITIES.map(universityTile),
  PROGRAMMES.map(programmeTile),
  CASES.map(caseTile),
];

/**
 * Gives a list of rows rather than one row or undefined, so flatMap drops ids that no record has.
 */
const rowsById =
  <One extends { id: number }>(records: One[], row: (one: One) => object) =>
  (id: number) =>
    records.filter((one) => one.id === id).map((one) => row(one));

/** By type, from 1 on: the field that names one to delete, and its row. */
const KINDS = [
  { field: 'univ_id', rows: rowsById(UNIVERSITIES, (one) => universityRow(one, {})) },
  { field: 'major_id', rows: rowsById(PROGRAMMES, (one) => programmeRow(one, {})) },
  { field: 'case_id', rows: rowsById(CASES, caseRecord) },
  { field: 'info_id', rows: rowsById(ARTICLES, articleRow) },
];

const dayOf = (time: number) => beijingTime(time).slice(5, 10);

function dayLabel(time: number) {
  // Month and day, such as 09-05, which becomes 09月05日 below. The year plays no part in the
  // comparison with today and yesterday.
  const day = dayOf(time);
  if (day === dayOf(daysAgo(0))) return '今天';
  return day === dayOf(daysAgo(1)) ? '昨天' : `${day.replace('-', '月')}日`;
}

export const history: Family = {
  'historylist/historyList': ({ user, fields }) => {
    const type = Number(fields.type);
    if (!fields.is_detail) {
      const rows = (user ? seenOf(user, type) : []).flatMap(({ id, at }) =>
        (KINDS[type - 1]?.rows(id) ?? []).map((row) => ({
          ...row,
          create_time_label: dayLabel(at),
        })),
      );
      return pageOf(rows, fields);
    }
    const ids = user ? seenIds(user, type) : [];
    const seen = ids.flatMap((id) => TILES[type - 1]?.filter((tile) => tile.id === id) ?? []);
    return pageOf(seen, fields);
  },

  /** Without a field all kinds are emptied. */
  'history/del': forUser(({ user, fields }) => {
    // With univ_id 7 alone, an entry of type 1 goes if its id is 7. The other kinds compare with a
    // missing field, which is NaN and equals no id, so they stay.
    const isAll = KINDS.every(({ field }) => fields[field] === undefined);
    forgetSeen(
      user,
      ({ type, id }) => isAll || id === Number(fields[KINDS[type - 1]?.field ?? '']),
    );
    return {};
  }),

  /** The programmes that a student looked at before the login. */
  'majorcompair/history': forUser(({ user, fields }) => {
    // Type 2 is the place of programmes in KINDS, counted from 1.
    for (const id of idsIn(fields.ids)) recordSeen(user, 2, Number(id));
    return {};
  }),
};
