/*
 * Drives the lead form through its rendered sheet, with the app's own stores and a replaced
 * `post`. A request is answered by its path from `answers`, unless `held` has a list for that
 * path: then it waits there until `letGo` resolves it. This lets a test decide in which order
 * answers arrive and what the student does before them. Toasts are gathered from the event bus,
 * and sent fields are read back from the mock's calls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { startSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { wait } from '#test/steps';
import { ClueFormModal } from './ClueFormModal';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
// Its scroller wants the app's root view around it.
jest.mock('react-native-gesture-handler', () => ({
  ScrollView: require('react-native').ScrollView,
}));

const OPTIONS = 'clue/calcyear';
const ACCOUNT = 'v3/user/personalinfo';
const SCHOOLS = 'colleges/listorder';
const BOOKING = 'clue/addcluebym';

const PHONE = '请输入手机号';
const SCHOOL = '请输入选择本科院校学院';

type Answer = { code?: number; message?: string; data?: unknown };
let answers: Record<string, Answer>;
/** The requests to a path that waits, with what lets each go. */
let held: Record<string, ((answer: Answer) => void)[]>;
const toasts: string[] = [];
// Subscribed once for all tests, so the array must be emptied in place before each test, not
// replaced.
events.on('toast', ({ text }) => toasts.push(text));

/**
 * `index` counts the waiting requests of a path in the order they were sent, so 1 can be answered
 * before 0.
 */
const letGo = (path: string, index: number, data: unknown) =>
  act(async () => held[path]?.[index]?.({ data }));
const signIn = (id_guest: number | null) =>
  act(() =>
    runInAction(() => {
      // Both changes share one action, so reactions to the account run when the new session has
      // already begun.
      startSession();
      stores.userStore.info = id_guest === null ? null : { id_guest, token: `t${id_guest}` };
    }),
  );
const open = async () => {
  act(() => stores.appStore.openClueForm());
  await wait(500);
};
const close = async () => {
  act(() => stores.appStore.openClueForm(false));
  await wait(500);
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
const field = (name: string) => screen.getByPlaceholderText(name);
const focus = (name: string) => fireEvent(field(name), 'focus');
const type = (name: string, text: string) => fireEvent.changeText(field(name), text);
const values = () => [field(PHONE).props.value, field(SCHOOL).props.value];
/**
 * The fields of each request to the path, oldest first. An empty list means that nothing was sent.
 */
const sent = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([asked, fields]) => (asked === path ? [fields] : []));

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  toasts.length = 0;
  held = {};
  answers = {
    [OPTIONS]: {
      data: { list: [2024, 2023], forward_country_conf: [{ name: '英国', value: '7' }] },
    },
    [ACCOUNT]: {
      data: {
        tel_guest: '13800138000',
        buniv_name: '南京 大学',
        buniv_id: '5',
        year_cust: 2023,
        forward_country: ['7'],
        is_abroad: 0,
      },
    },
  };
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path: string, _fields?: Fields) => {
      // A request waits only if its path has a list at the moment it is sent, so `held[path]` must
      // be set before the step that asks.
      const answer = held[path]
        ? await new Promise<Answer>((resolve) => held[path]?.push(resolve))
        : answers[path];
      // Given fields replace the defaults, so `{}` or a path without an entry is a success with no
      // data.
      return { code: 0, message: '', data: null, ...answer } as never;
    });
  render(
    <>
      <ClueFormModal />
      <OverlayHost />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

test('a student books with what the account knows', async () => {
  signIn(1);
  await open();
  // The phone is masked because it came from the account and its field has no focus. The school
  // has lost the space that the account's name had.
  expect(values()).toEqual(['138****8000', '南京大学']);
  answers[BOOKING] = { code: 1, message: '您已预约过' };
  press('立即预约');
  await wait(1000);
  expect(stores.appStore.clueForm.show).toBe(true);

  answers[BOOKING] = {};
  const button = screen.getByText('立即预约');
  fireEvent.press(button);
  fireEvent.press(button);
  await wait(200);
  // On iPhones the sheet is still there.
  if (stores.appStore.clueForm.show) fireEvent.press(button);
  await wait(1000);
  expect(toasts).toEqual(['您已预约过', '预约成功']);
  // One was refused and one accepted. The repeated taps sent nothing, since the form stays busy
  // until the sheet closes.
  expect(sent(BOOKING)).toHaveLength(2);
  expect(sent(BOOKING)[1]).toEqual({
    school_type: 1,
    school: '南京大学',
    bacherlor_in_year: '2023',
    area_study: '7',
    phone: '13800138000',
    wx_num: '',
    channel_code: '960014',
    sch_id: 5,
  });
  expect(stores.appStore.clueForm.show).toBe(false);
  // The block on other popups is lifted in the layer's `onHidden`.
  expect(stores.popupSchedulerStore.isBlocked).toBe(false);
});

test('what a student has filled in is gone with the account; a guest keeps it', async () => {
  await open();
  focus(PHONE);
  type(PHONE, '139');
  signIn(1);
  // Logging in from guest clears nothing. The school stays empty because the account is only asked
  // for when the sheet opens.
  expect(values()).toEqual(['139', '']);
  await close();

  held[ACCOUNT] = [];
  await open();
  focus(PHONE);
  signIn(null);
  // This answer belongs to the account that has just left, so the form must drop it.
  await letGo(ACCOUNT, 0, answers[ACCOUNT]?.data);
  expect(values()).toEqual(['', '']);

  delete held[ACCOUNT];
  signIn(1);
  await close();
  await open();
  expect(values()[1]).toBe('南京大学');
  // A direct change from one account to another clears the form at once, even while the sheet is
  // open.
  signIn(2);
  expect(values()).toEqual(['', '']);
});

test('a late account leaves alone what was changed since the sheet opened', async () => {
  signIn(1);
  held[ACCOUNT] = [];
  await open();
  type(SCHOOL, '北京大学');
  focus(PHONE);
  await letGo(ACCOUNT, 0, answers[ACCOUNT]?.data);
  // The typed school wins over the account's. The phone was focused but not changed, so it is
  // filled in, and the focus keeps it unmasked.
  expect(values()).toEqual(['13800138000', '北京大学']);
  expect(screen.getByRole('radio', { name: '2023' })).toBeChecked();
});

test('only the newest question for schools counts', async () => {
  held[SCHOOLS] = [];
  const found = (college_name: string) => [{ id: 1, college_name }];
  await open();
  // Focusing an empty field sends no search, so request 0 is for "北" and request 1 for "北京".
  focus(SCHOOL);
  type(SCHOOL, '北');
  await wait(600);
  type(SCHOOL, '北京');
  await wait(600);
  await letGo(SCHOOLS, 1, found('北京大学'));
  await letGo(SCHOOLS, 0, found('东北大学'));
  expect(screen.queryByText('东北大学')).toBeNull();
  expect(screen.getByText('北京大学')).toBeOnTheScreen();

  type(SCHOOL, '北京交');
  await wait(600);
  // Another school type empties the name and voids the search that is still waiting, so its answer
  // must not reopen the list.
  press('国内本科');
  await wait(500);
  press('海外本科');
  press('确定');
  await letGo(SCHOOLS, 2, found('北京交通大学'));
  expect(values()[1]).toBe('');
  expect(screen.queryByText(/^北京/)).toBeNull();
});

test('a number with spaces in it is not sent', async () => {
  signIn(1);
  await open();
  focus(PHONE);
  type(PHONE, '138 0013 8000');
  press('立即预约');
  await wait();
  expect(toasts).toEqual(['手机号填写错误，请重新填写!']);
  expect(sent(BOOKING)).toEqual([]);
});

// Neither a failed code nor a success without data fills the years. Submitting with no years loads
// the options again, even when an objection stops the booking itself.
test.each([400, 0])('choices that did not come (code %d) are asked for again', async (code) => {
  const options = answers[OPTIONS];
  answers[OPTIONS] = { code };
  await open();
  answers[OPTIONS] = options ?? {};
  press('立即预约');
  await wait();
  expect(screen.getByRole('checkbox', { name: '英国' })).toBeOnTheScreen();
});
