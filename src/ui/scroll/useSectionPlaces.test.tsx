/*
 * Feeds layout reports to `useSectionPlaces` and reads back the place it keeps.
 */
import { renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useSectionPlaces } from './useSectionPlaces';

test('a section keeps its place while its page is covered, but not once it is empty', () => {
  const { places, place } = renderHook(() => useSectionPlaces<string>()).result.current;
  const report = (y: number, width: number, height: number) =>
    place('cases').onLayout({
      nativeEvent: { layout: { x: 0, y, width, height } },
    } as LayoutChangeEvent);
  report(900, 375, 400);
  // Width and height both 0 mean a covered page, so this report is dropped.
  report(0, 0, 0);
  expect(places.get('cases')).toMatchObject({ top: 900, height: 400 });
  // With a width of 375, the height 0 is real and is stored.
  report(900, 375, 0);
  expect(places.get('cases')).toMatchObject({ top: 900, height: 0 });
});
