import { appStorage } from '#/core/storage/appStorage';
import { hasNews, readSeenMarkers, storeSeenMarker } from './offers/seenMarkers';
import { anchorAt, anchorOffsets } from './project/anchors';
import { raisedCount } from './shared/raisedCount';

test('the counter stops at 100+', () => {
  expect([0, '7', 99, 100, '100+'].map(raisedCount)).toEqual([1, 8, 100, '100+', '100+']);
});

const at = (top: number) => ({ top, height: 700 });

test.each([
  ['missing, so their tabs follow the schedule', [], [0, 950, 1050, 1150]],
  ['there', [1700, 1950], [0, 950, 1650, 1900]],
  ['too low to reach the top', [2100, 2350], [0, 950, 2000, 2000]],
])("a project's stories and cases are %s", (_, tops, offsets) => {
  const places = new Map([1000, ...tops].map((top, index) => [index + 1, at(top)]));
  expect(anchorOffsets({ places }, 2000)).toEqual(offsets);
});

test('the tab of an offset, which may rest a fraction short', () => {
  const tabs = [0, 949, 949.4, 1999, 2000].map((offset) => anchorAt(offset, [0, 950, 2000, 2000]));
  expect(tabs).toEqual([0, 0, 1, 1, 3]);
});

describe('red dots', () => {
  const dots = async (...markers: (number | string | null)[]) => {
    const seen = await readSeenMarkers();
    return markers.map((_, index) => Number(hasNews(index, seen, markers))).join('');
  };

  test.each([null, '{broken', '7'])('with %p stored, all markers but 0 are new', async (stored) => {
    await appStorage.setItem('checkId', stored);
    expect(await dots(5, 6, 0, 8, null)).toBe('01010');
  });

  test('quick taps all stay, over a hole too, until a marker changes', async () => {
    await appStorage.setItem('checkId', '["","6",""]');
    await Promise.all([storeSeenMarker(4, 9), storeSeenMarker(2, 7)]);
    expect(await dots(5, 6, '7', 8, 9)).toBe('00010');
    expect(await dots(5, 16, 7, null, 9)).toBe('01000');
  });
});
