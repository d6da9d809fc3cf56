import { appStorage } from '#/core/storage/appStorage';
import { hasNews, readSeenMarkers, storeSeenMarker } from './offers/seenMarkers';
import { anchorAt } from './project/anchors';
import { raisedCount } from './shared/raisedCount';

test('the counter stops at 100+', () => {
  expect([0, '7', 99, 100, '100+'].map(raisedCount)).toEqual([1, 8, 100, '100+', '100+']);
});

test('the tab of an offset, which may rest a fraction short', () => {
  expect([0, 949, 949.4, 1049, 1050, 1150].map((offset) => anchorAt(offset, 1000))).toEqual([
    0, 0, 1, 1, 2, 3,
  ]);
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
