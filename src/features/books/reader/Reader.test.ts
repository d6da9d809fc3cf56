import { api } from '#/api/catalogue';
import { type Stores, stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { readShareText } from '../bookTexts';
import { markedEntry } from './markedEntry';
import { pageStyle, restingPage } from './pageTurn';
import { Reader } from './Reader';

const catalogue = [1, '10', 10, 20].map((page) => ({ name: '章', level: '1', page }));
const bookOf = (length: number) => ({
  data: Array.from({ length }, () => ({})),
  info: { id: 1, catalogue },
});
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

function open({
  id = '1',
  page = '',
  length = 25,
  isGuest = false,
  hasUser = !isGuest,
  shelf = [],
}: Opening = {}) {
  stores.userStore = { info: hasUser ? { id_guest: 7 } : null } as Stores['userStore'];
  const update = jest
    .spyOn(api, 'handleUpdateReading')
    .mockResolvedValue({ code: 0, message: '', data: {} });
  jest.spyOn(api, 'getEHbShelf').mockImplementation(async () => {
    await clock.sleep(100);
    return {
      code: shelf ? 0 : 400,
      message: '',
      data: shelf?.map((book) => ({ id: book })),
    } as never;
  });
  const logins: string[] = [];
  const reader: Reader = new Reader(id, page, {
    turnBy: (pages) => reader.restAt(reader.index + pages),
    jumpTo: (index) => reader.restAt(index),
    askForLogin: (address) => logins.push(address),
  });
  reader.show(bookOf(length), isGuest);
  return {
    reader,
    logins,
    recorded: () => update.mock.calls.map(([fields]) => fields?.reading_page),
  };
}
type Opening = {
  id?: string;
  page?: string;
  length?: number;
  isGuest?: boolean;
  hasUser?: boolean;
  /** Null: it can't be loaded. */
  shelf?: number[] | null;
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers().clearAllTimers();
});

test('only a page that stays for a second is recorded', async () => {
  const { reader, recorded } = open();
  for (const stay of [900, 900, 1000, 900]) {
    reader.next();
    await wait(stay);
  }
  reader.leave();
  await wait(5000);
  expect(recorded()).toEqual([4]);
});

test.each<[Opening, number[]]>([
  [{ shelf: [2, 1] }, [2]],
  [{ shelf: null }, [2]],
  [{ shelf: [2] }, [1, 2]],
  [{ shelf: [2, 1], page: '1' }, [1, 2]],
])('opened and turned later, %j records %j', async (opening, pages) => {
  const { reader, recorded } = open(opening);
  await wait(2000);
  reader.next();
  await wait(2000);
  expect(recorded()).toEqual(pages);
});

test('a page that is turned while the shelf is asked for is the one that counts', async () => {
  const { reader, recorded } = open();
  await wait(1050);
  reader.next();
  await wait(2000);
  expect(recorded()).toEqual([2]);
});

test.each<[Opening, number, number[]]>([
  [{ page: '0' }, 0, [1]],
  [{ page: 'x' }, 0, [1]],
  [{ page: '30' }, 24, [25]],
  [{ page: '30', isGuest: true }, 5, []],
  [{ page: '30', isGuest: true, hasUser: true }, 5, [6]],
  [{ id: '' }, 0, []],
])('%j opens at index %d and records %j', async (opening, index, pages) => {
  const said = jest.spyOn(toast, 'text');
  const { reader, recorded } = open(opening);
  await wait(1000);
  expect([reader.index, recorded()]).toEqual([index, pages]);
  expect(said).toHaveBeenCalledTimes(index === 24 ? 1 : 0);
});

test('a page lies in the latest entry that has begun', () => {
  expect([0, 1, 9, 11, 15, 25].map((page) => markedEntry(catalogue, page))).toEqual([
    -1, 0, 0, 1, 1, 3,
  ]);
});

test('a tapped section is marked at once, and its chapter when the page has stayed', async () => {
  const { reader } = open({ page: '22' });
  expect(reader.marked).toBe(3);
  reader.setDrawerOpen(true);
  reader.openEntry(2);
  expect(reader).toMatchObject({ index: 9, marked: 2, isDrawerOpen: false });
  await wait(1000);
  expect(reader.marked).toBe(1);
});

test('a guest is stopped on page 6 by swipe, button and catalogue, and goes on there after the login', () => {
  const { reader, logins } = open({ isGuest: true });
  reader.restAt(4);
  reader.restAt(5);
  reader.next();
  expect([reader.index, reader.pages.length, logins]).toEqual([
    5,
    6,
    ['login?module_tag=3', 'login'],
  ]);
  reader.restAt(0);
  reader.openEntry(3);
  expect([reader.index, logins[2]]).toEqual([5, 'login']);

  reader.show(undefined, false);
  reader.show(bookOf(25), false);
  reader.next();
  expect(reader.index).toBe(6);
});

test.each([
  [true, -0.5, { zIndex: 150, shift: -200, angle: -45 }],
  [true, -2, { zIndex: 600, shift: -800, angle: -90 }],
  [true, 1, { zIndex: -300, shift: 0, angle: 0 }],
  [false, -1, { zIndex: 10, shift: -200, angle: 0 }],
  [false, 0.25, { zIndex: 23, shift: 100, angle: 0 }],
])('on iOS %s, the page at %d', (isIos, p, style) => {
  expect(pageStyle(p, 400, isIos)).toEqual(style);
});

test('a swipe turns when it is far or fast, and never two pages', () => {
  const swipes = [
    [3.2, 0],
    [3.6, 0],
    [3.1, 40],
    [3.8, -2],
    [0, -9],
  ] as const;
  expect(swipes.map(([position, speed]) => restingPage(position, speed))).toEqual([3, 4, 4, 3, 0]);
});

test.each([
  [8, 3, '已读38%'],
  ['8', 8, '已读完'],
  [null, 2, '已读200%'],
])('%s pages, read to %s', (pages, max_reading_page, text) => {
  expect(readShareText({ id: 1, pages, max_reading_page })).toBe(text);
});
