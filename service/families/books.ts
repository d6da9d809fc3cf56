/*
 * Serves a library of handbooks: filter options, a searchable list of ebooks, details, page images
 * and each student's reading places. The places sit in one map per user, whose insertion order is
 * the order of reading. Updating a place moves the book to the end, the list of books read walks
 * the map backwards, and the details take their reading page from the same map.
 */
import { BOOK_TYPES, BOOKS, type Book, bookById } from '../data/books.ts';
import { type Call, type Family, forUser, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { isTestAccount } from '../students/testAccounts.ts';
import { perUser } from '../students/users.ts';

type Place = { reading_page: number; max_reading_page: number };

const MISSING = new Refusal('资料不存在');

/**
 * Sorting is ascending by these keys, so a minus sign puts the largest first: 900 readers become
 * -900 and stand before -40.
 */
const ORDERS = [
  { code: 0, label: '综合排序', by: (book: Book) => book.id },
  { code: 1, label: '最多查看', by: (book: Book) => -book.readers },
  { code: 2, label: '最新上架', by: (book: Book) => -book.id },
];

/** By the book's id, the one read last at the end. */
const shelfOf = perUser(({ info }) => {
  const shelf = new Map<number, Place>();
  // Test accounts start with two books. Book 5 is set last and so counts as the one read most
  // recently.
  if (isTestAccount(info)) {
    shelf.set(2, { reading_page: 4, max_reading_page: 4 });
    shelf.set(5, { reading_page: 7, max_reading_page: 9 });
  }
  return shelf;
});

const rowOf = ({ id, title, pages, readers }: Book) => ({
  id,
  name_hb: title,
  cover_hb: contentUrl(`books/${id}/cover.png`),
  pages,
  reading: readers,
});

const detailOf = (book: Book, { user }: Call) => ({
  ...rowOf(book),
  listtype: book.isOnPaper ? 2 : 1,
  type_hb: book.type,
  intro: book.intro,
  catalogue: book.catalogue,
  reading_page: (user && shelfOf(user).get(book.id)?.reading_page) ?? null,
});

export const books: Family = {
  'handbook/options': () => ({
    order: ORDERS.map(({ code, label }) => ({ code, label })),
    types: { ebook: ['全部', ...BOOK_TYPES].map((label, code) => ({ code, label })), handbook: [] },
  }),

  'handbook/index'({ fields }) {
    // The codes are positions in the options' list, where 0 means all types and 1 the first of
    // BOOK_TYPES. A missing or unreadable type also lets all through.
    const type = Number(fields.type);
    // An unknown order compares everything as equal, and the stable sort then keeps the order of
    // BOOKS.
    const by = ORDERS.find(({ code }) => code === Number(fields.order))?.by ?? (() => 0);
    const found = BOOKS.filter((book) => !book.isOnPaper && (!type || book.type === type))
      .filter(({ title }) => title.includes(String(fields.keyword ?? '').trim()))
      .sort((one, other) => by(one) - by(other));
    return pageOf(found.map(rowOf), fields);
  },

  'handbookebook/detail'(call) {
    const book = bookById(call.fields.id);
    return book ? { handbook: detailOf(book, call) } : MISSING;
  },

  'handbookebook/view'(call) {
    const book = bookById(call.fields.id);
    // Books on paper have details but no page images to view.
    if (!book || book.isOnPaper) return MISSING;
    const data = Array.from({ length: book.pages }, (_, index) => ({
      handbook_img: contentUrl(`books/${book.id}/${index + 1}.png`),
    }));
    return { data, info: detailOf(book, call) };
  },

  'handbookebook/viewlist': forUser(({ user }) =>
    [...shelfOf(user)].reverse().flatMap(([id, place]) => {
      const book = bookById(id);
      return book ? [{ ...rowOf(book), ...place }] : [];
    }),
  ),

  'handbookebook/updatereading': forUser(({ user, fields }) => {
    const book = bookById(fields.id);
    if (!book) return MISSING;
    const shelf = shelfOf(user);
    // A missing, zero or unreadable page becomes 1, and the rest is held within the book: of 12
    // pages, 30 gives 12 and -3 gives 1.
    const reading_page = Math.min(Math.max(Number(fields.reading_page) || 1, 1), book.pages);
    // The furthest page never falls: going back from page 9 to 7 stores 7 and 9.
    const max_reading_page = Math.max(reading_page, shelf.get(book.id)?.max_reading_page ?? 0);
    // Setting a key that a Map already has keeps its old position, so the book must be deleted
    // first to become the last one read.
    shelf.delete(book.id);
    shelf.set(book.id, { reading_page, max_reading_page });
    return {};
  }),
};
