/*
 * Checks how `buildRecord` turns an event into the record that is sent, and what it keeps for the
 * next one. `send` plays a series of events through it, handing each call the `kept` of the one
 * before, so a test can see how an earlier page shows up in later records. The last table makes
 * sure that parameters which identify the student are cut out of routes, however deeply a link is
 * nested.
 */
import type { AnalyticsEvent } from './AnalyticsEvent';
import { buildRecord } from './buildRecord';
import { ClickTypes, EventTypes, PageNames } from './ids';

const BELOW = { f_page: PageNames.Home, f_page_params: 'home' };

/** The records that go out for the events, one a second. */
function send(...events: AnalyticsEvent[]) {
  // Starts at null, as when nothing has been recorded yet; its type is taken from the second
  // parameter of `buildRecord`.
  let kept: Parameters<typeof buildRecord>[1] = null;
  return events.map((event, second) => {
    const built = buildRecord(event, kept, BELOW, second * 1000);
    kept = built.kept;
    return built.sent;
  });
}

const launch = (type: number, fields?: Partial<AnalyticsEvent>) => ({
  type,
  page: PageNames.Launch,
  ...fields,
});

test('a record has the page below, its own fields and the defaults', () => {
  // The negative progress comes out as 0, while the 3 seconds are kept and not replaced by the
  // default.
  const event = { type: 0, page: 7, related_id: 12, browse_progress: -5, browsing_time: 3 };
  const [record] = send(event);
  expect(record).toStrictEqual({
    ...BELOW,
    ...event,
    module_name: '',
    scroll_top: 0,
    anchor_name: '',
    init_y: 0,
    browse_progress: 0,
    playback_time: 0,
    playback_progress: 0,
    in_time: 0,
  });
  // `toStrictEqual` doesn't look at the order of keys, so it is checked apart: the page below
  // first, then the event's fields in their own order.
  expect(Object.keys(record ?? {}).slice(0, 5)).toEqual([
    'f_page',
    'f_page_params',
    'type',
    'page',
    'related_id',
  ]);
});

// The first two events have no page before them and stay with Launch. From the third on, the page
// that was recorded last lends its number, subject and scroll position to the events that follow.
test('events of the app as a whole tell how the last record went on', () => {
  const [first, background, page, away, back, other] = send(
    launch(EventTypes.ForegroundEvent),
    launch(EventTypes.BackgroundEvent, { browsing_time: 9 }),
    { type: EventTypes.PageEvent, page: PageNames.Univ, related_id: 12, scroll_top: 300 },
    launch(EventTypes.BackgroundEvent, { module_name: 'univ?id=12', browsing_time: 20 }),
    launch(EventTypes.ForegroundEvent, { module_name: 'univ?id=12' }),
    launch(EventTypes.OtherEvent, { button_id: ClickTypes.Download }),
  );
  expect(first).toMatchObject({ type: EventTypes.ForegroundEvent, page: PageNames.Launch });
  expect(background).toMatchObject({ type: EventTypes.BackgroundEvent, page: PageNames.Launch });
  for (const record of [away, back, other]) {
    expect(record).toMatchObject({ page: PageNames.Univ, related_id: 12, scroll_top: 300 });
  }
  // What the event says itself wins over what the page lends, and the time is its own: fourth in
  // the series, so 3000.
  expect(away).toMatchObject({
    type: EventTypes.BackgroundEvent,
    button_id: '',
    module_name: 'univ?id=12',
    browsing_time: 20,
    in_time: 3000,
  });
  // The 20 seconds of the record before are not carried over, or they would be counted twice.
  expect(back).toMatchObject({ type: EventTypes.ForegroundEvent, browsing_time: 0 });
  // `OtherEvent` goes out as a button event on the last page, without the route that the event
  // before it named.
  expect(other).toMatchObject({
    type: EventTypes.ButtonEvent,
    button_id: ClickTypes.Download,
    module_name: '',
  });
  expect(page).toMatchObject({ type: EventTypes.PageEvent, browsing_time: 0, in_time: 2000 });
});

/**
 * Holds one parameter that must go between two that must stay, an escaped name and a fragment.
 * `link` is the same address as it stands inside another one's query.
 */
const inner = 'https://host/p?id=1&token=t&name=%E6%B8%85#top';
const link = encodeURIComponent(inner);

// The cut works at each depth: in the route, in a link that is plain or encoded, and in a link
// within a link. The rest keeps its encoding, and a question mark goes when no parameter is left
// behind it. Names are compared whole, so `microphone` and `phones` stay although `phone` goes.
test.each([
  ['bindphonepage?unionid=u&avatar=a%20b&phone=138', 'bindphonepage?avatar=a%20b'],
  ['bindphonepage?unionid=u&phone=138', 'bindphonepage'],
  [`webview?url=${inner}`, 'webview?url=https://host/p?id=1&name=%E6%B8%85#top'],
  [`webview?url=${link}&id=5`, `webview?url=${link.replace('%26token%3Dt', '')}&id=5`],
  [
    `webview?url=${encodeURIComponent(`https://host/p?mobile=1&to=${link}`)}&id=5`,
    `webview?url=${encodeURIComponent(`https://host/p?to=${link.replace('%26token%3Dt', '')}`)}&id=5`,
  ],
  [
    'webview?url=https%3A%2F%2Fhost%3Fpassword%3Da%2526b&id=5',
    'webview?url=https%3A%2F%2Fhost&id=5',
  ],
  ['search?microphone=on&phones=3&', 'search?microphone=on&phones=3&'],
])('no record tells who the student is: %s', (route, told) => {
  // The same route travels in two fields, as the page's parameters and as the module of the
  // background event, and must be cleaned in both.
  const page = { type: EventTypes.PageEvent, page: PageNames.BindPhonePage, f_page_params: route };
  const [record, background] = send(
    page,
    launch(EventTypes.BackgroundEvent, { module_name: route }),
  );
  expect(record?.f_page_params).toBe(told);
  expect(background?.module_name).toBe(told);
});
