/*
 * Serves a user's favourites and the pictures for sharing one. Favourites aren't stored here: they
 * are read through `collectedBy` and removed through `setFollowed`, so they are the same records
 * as the follows. As there is a single group, requests that name a group are refused unless they
 * name that one. Both list paths share `favouritesPage` and differ only in the shape of the
 * answer.
 */
import { CASES } from '../data/cases.ts';
import { photosOf } from '../data/photos.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { favouriteRow, typeName } from '../rows/favouriteRow.ts';
import { collectedBy, PROGRAMME, SCHOOL, setFollowed } from '../students/follows.ts';
import type { User } from '../students/users.ts';

/** The only group: it holds all that is collected. */
const GROUP = { id: 1, remark_name: '默认收藏夹', remark_subcribe: '', is_default: 1 };

const noGroup = () => new Refusal('收藏夹不存在');

function favouritesPage(user: User, fields: Fields) {
  // Without a type, or with an empty one, all favourites are kept.
  const chosen = collectedBy(user).filter(
    ({ type }) => !fields.type || type === Number(fields.type),
  );
  // The page is cut before the rows are built, so `favouriteRow` runs only for the favourites that
  // are shown.
  const page = pageOf(chosen, fields);
  return { ...page, data: page.data.map(favouriteRow) };
}

/** For the poster of a school, a programme or a case. */
function picturesOf(type: number, id: number): string[] {
  // Every type other than a school or a programme is looked up as a case. An unknown id gives an
  // empty list.
  if (type !== SCHOOL && type !== PROGRAMME) {
    return CASES.filter((one) => one.id === id).map((one) => caseRecord(one).avatar_news);
  }
  // A programme borrows the photos of its university. If the programme is unknown, `school` is
  // undefined and matches no university, so there are no pictures. Films are taken out before the
  // cut to four, so they don't use up a place.
  const school = type === SCHOOL ? id : PROGRAMMES.find((one) => one.id === id)?.university.id;
  return UNIVERSITIES.filter((one) => one.id === school)
    .flatMap(photosOf)
    .filter(({ isFilm }) => !isFilm)
    .slice(0, 4)
    .map(({ url }) => url);
}

export const favourites: Family = {
  'v3/collect/headList': forUser(({ user }) =>
    [...new Set(collectedBy(user).map(({ type }) => type))]
      .sort((one, other) => one - other)
      .map((type) => ({ type, type_name: typeName(type) })),
  ),
  'v3/collect/list': forUser(({ user, fields }) => favouritesPage(user, fields)),

  'v2/collect/getremarklist': forUser(({ user }) => {
    const list = collectedBy(user);
    return { list: [{ ...GROUP, list, info_count: list.length }] };
  }),
  'v2/collect/getcollectionlists': forUser(({ user, fields }) => {
    if (Number(fields.remark_id) !== GROUP.id) return noGroup();
    const { data, current_page, last_page } = favouritesPage(user, fields);
    return { list: data, current_page, pages: last_page };
  }),
  'v2/collection/batchdel': forUser(({ user, fields: { items, bookmark } }) => {
    // Both checks come before the loop, so a refused request removes nothing.
    if (Number(bookmark) !== GROUP.id) return noGroup();
    if (!Array.isArray(items)) return new Refusal('请选择要删除的收藏');
    // Ids and types may arrive as texts and are made numbers first. Taking a favourite out ends
    // the follow itself, so it also leaves the follow counts and the feed.
    for (const { type, cid } of items) setFollowed(user, Number(type), Number(cid), false);
    return null;
  }),

  'share/attach': ({ fields }) => {
    // The text and the pictures are found separately, so an item without pictures still gets its
    // share text.
    const [type, id] = [Number(fields.type), Number(fields.id)];
    return {
      share_imgs: picturesOf(type, id).map((file_url) => ({ file_url })),
      share_text: `${favouriteRow({ type, id }).title}，来Orvane留学看看吧`,
    };
  },
};
