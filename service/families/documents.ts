/*
 * Lists, shows and exchanges documents for points. The pages that offer documents draw on
 * `ON_OFFER`, while a user's exchanges live in a map per user, from document id to time. An
 * exchange first spends points and then writes to that map, which the detail page and the log read
 * back.
 */
import { DOC_TYPES, DOCUMENTS, type Document, documentById } from '../data/documents.ts';
import { type Family, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { spend } from '../students/points.ts';
import { isTestAccount } from '../students/testAccounts.ts';
import { perUser } from '../students/users.ts';

/**
 * Withdrawn documents can't be listed, opened or exchanged. The exchange log looks in the full set
 * instead, so users keep what they exchanged before a withdrawal.
 */
const ON_OFFER = DOCUMENTS.filter(({ isWithdrawn }) => !isWithdrawn);
const MISSING = new Refusal('文档不存在或已下架');

/** By the `sort` that is asked for, the smallest first. */
const SORTS: ((document: Document) => number)[] = [
  ({ uploadedAt }) => -uploadedAt,
  ({ reads }) => -reads,
  ({ sales }) => -sales,
  ({ points }) => points,
  ({ points }) => -points,
];

/** When each document was exchanged, by its id. */
const exchangesOf = perUser(({ info }) => {
  // The index gives the day, so the ids must stand oldest first: with `isign`, 46 comes before 7,
  // and 7 before 4. The day follows a fixed zero, so the pattern holds for eight ids at most.
  const ids = isTestAccount(info) ? [...(info.isign ? [46] : []), 7, 4] : [];
  return new Map(ids.map((id, index) => [id, `2026-10-0${index + 2} 20:15:00`]));
});

const offered = (id: unknown) => ON_OFFER.find((document) => document.id === Number(id));

const rowOf = ({ id, title, type, points }: Document) => ({
  id,
  title,
  cover: contentUrl(`documents/${id}/cover.png`),
  doc_type: type.name,
  points,
});

/** The server doesn't encode the names of its files. */
const fileOf = ({ file, pages }: Document) => ({
  url: decodeURI(contentUrl(`documents/${file}`)),
  page: pages,
});

export const documents: Family = {
  'doc/app/baseSetting': () => ({ doc_type: DOC_TYPES.map(({ id, name }) => ({ id, name })) }),

  'doc/app/docList'({ fields }) {
    // A missing type counts as -1, which lets every type through, even among others: '2,5' gives
    // [2, 5], and '2,-1' is the same as no filter.
    const types = String(fields.doc_type ?? -1)
      .split(',')
      .map(Number);
    // An unknown or missing sort compares everything as equal. As sorting is stable, the documents
    // then keep their own order.
    const by = SORTS[Number(fields.sort)] ?? (() => 0);
    // `filter` makes a new array, which keeps the sort below from reordering the shared
    // `ON_OFFER`.
    const found = ON_OFFER.filter(({ type }) => types.includes(-1) || types.includes(type.id));
    return pageOf(found.sort((one, other) => by(one) - by(other)).map(rowOf), fields);
  },

  'doc/app/info'({ fields, user }) {
    const document = offered(fields.id);
    if (!document) return MISSING;
    const { id, previews, reads, sales, uploadedAt, isOwn } = document;
    return {
      ...rowOf(document),
      ...fileOf(document),
      read_num: reads,
      pay_num: sales,
      up_at: beijingTime(uploadedAt).slice(0, 10),
      images: Array.from({ length: previews }, (_, index) =>
        contentUrl(`documents/${id}/${index + 1}.png`),
      ),
      origin: Number(isOwn),
      extra: { is_buy: Number(user !== undefined && exchangesOf(user).has(id)) },
    };
  },

  'doc/app/hotList': ({ fields }) =>
    ON_OFFER.filter(({ id }) => id !== Number(fields.id))
      .sort((one, other) => other.sales - one.sales)
      .slice(0, 4)
      .map(rowOf),

  'doc/app/exchange': forUser(({ user, fields }) => {
    // The order of these steps matters. The check for an earlier exchange comes before `spend`, so
    // nobody pays twice for a document, and the exchange is recorded only when `spend` returns no
    // refusal.
    const document = offered(fields.id);
    if (!document) return MISSING;
    if (exchangesOf(user).has(document.id)) return new Refusal('您已兑换过该文档');
    const refusal = spend(user, document.points);
    if (!refusal) exchangesOf(user).set(document.id, beijingTime(Date.now()));
    return refusal ?? {};
  }),

  'doc/app/exchangeLog': forUser(({ user, fields }) => {
    // A Map keeps the order of insertion, so reversing its entries puts the latest exchange first.
    // Ids without a document are left out, and withdrawn ones stay with status 20.
    const rows = [...exchangesOf(user)].reverse().flatMap(([id, pay_at]) => {
      const document = documentById(id);
      if (!document) return [];
      const doc_status = document.isWithdrawn ? 20 : 10;
      return [{ ...rowOf(document), ...fileOf(document), pay_at, is_deleted: 0, doc_status }];
    });
    return pageOf(rows, fields);
  }),
};
