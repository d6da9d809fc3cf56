import { CASES } from '../data/cases.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, forUser } from '../family.ts';
import { recordSeen, seenIds } from '../history.ts';
import { idsIn } from '../idsIn.ts';
import { pageOf } from '../pageOf.ts';
import { caseTile, programmeTile, universityTile } from '../rows/quickRows.ts';

const TILES = [
  UNIVERSITIES.map(universityTile),
  PROGRAMMES.map(programmeTile),
  CASES.map(caseTile),
];

export const history: Family = {
  'historylist/historyList': ({ user, fields }) => {
    const type = Number(fields.type);
    const ids = user ? seenIds(user, type) : [];
    const seen = ids.flatMap((id) => TILES[type - 1]?.filter((tile) => tile.id === id) ?? []);
    return pageOf(seen, fields);
  },

  /** The programmes that a student looked at before the login. */
  'majorcompair/history': forUser(({ user, fields }) => {
    for (const id of idsIn(fields.ids)) recordSeen(user, 2, Number(id));
    return {};
  }),
};
