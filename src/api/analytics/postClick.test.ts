/*
 * Sends events through `postClick` with the network call mocked, and checks the records that go
 * out: their fields and order, a repeat after a refusal, and the drop without consent. The last
 * record is kept in a module and outlives `createStores`, so a test of a follow-up first sends an
 * event that replaces it.
 */
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { EventTypes, PageNames } from './ids';
import { postClick } from './postClick';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const answer = (code: number) => ({ code, message: '', data: {} });
const sent = () => jest.mocked(post).mock.calls.map(([, record]) => record);

beforeEach(() => {
  // The clock stands still, so `Date.now()` in the expected record can equal its `in_time`.
  jest.useFakeTimers();
  jest.mocked(post).mockReset().mockResolvedValue(answer(0));
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
});

test('the fields of page and item go out in the order of the request, and no others', async () => {
  // `pageId` and this `related_id` are extras that must not be picked; the `related_id` that goes
  // out is the item's 12.
  const pageFields = {
    pageId: 7,
    related_id: 'of the page',
    f_classes: 'a',
    f_country: 'b',
    f_major: 'c',
    f_related_id: 'd',
    f_university: 'e',
    module_name: 'f',
    content_height: 900,
  };
  const clickFields = { related_id: 12, university: 'u', position_id: 3, abtest: 'b' };
  await postClick(EventTypes.ButtonEvent, PageNames.Univ, pageFields, 201, clickFields);
  // Texts are compared because `toEqual` ignores the order of keys. Undefined fields, such as
  // `country`, drop out of the JSON.
  expect(JSON.stringify(sent()[0])).toBe(
    JSON.stringify({
      f_page: '',
      f_page_params: '',
      type: 1,
      page: 7,
      button_id: 201,
      related_id: 12,
      university: 'u',
      f_classes: 'a',
      f_country: 'b',
      f_major: 'c',
      f_related_id: 'd',
      f_university: 'e',
      position_id: 3,
      module_name: 'f',
      scroll_top: 0,
      content_height: 900,
      anchor_name: '',
      init_y: 0,
      browse_progress: 0,
      browsing_time: 0,
      playback_time: 0,
      playback_progress: 0,
      in_time: Date.now(),
      abtest: 'b',
    }),
  );
});

test('a record that is tried again stays as it was when the app goes to the background', async () => {
  jest.mocked(post).mockResolvedValueOnce(answer(400));
  void postClick(EventTypes.PageEvent, PageNames.Univ);
  await jest.advanceTimersByTimeAsync(1000);
  // The page given here has no effect: a follow-up copies the kept record and so names `Univ`. As
  // it is a copy, the record waiting for its retry keeps its own type and times.
  void postClick(EventTypes.BackgroundEvent, PageNames.Launch, { browsing_time: 5 });
  await jest.advanceTimersByTimeAsync(1000);
  const [first, background, again] = sent();
  expect(background).toMatchObject({ type: EventTypes.BackgroundEvent, page: PageNames.Univ });
  expect(again).toEqual(first);
});

// This holds on Android; the iOS gate doesn't look at the consent.
test('before the consent a record is dropped', async () => {
  stores.appStore.isAgreement = false;
  expect(await postClick(EventTypes.PageEvent, PageNames.Univ)).toEqual({
    code: 400,
    data: null,
    message: 'android analytics id not ready',
  });
  // A minute without a request shows that the record isn't queued for later.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent()).toEqual([]);
});
