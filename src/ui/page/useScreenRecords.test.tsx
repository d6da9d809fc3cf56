/*
 * Follows one screen from mount to unmount under fake timers and compares the whole list of
 * records sent, their order included.
 */
import { renderHook } from '@testing-library/react-native';
import { usePostAnalysisData } from '#/api/analytics';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { events } from '#/core/state/events';
import { useScreenRecords } from './useScreenRecords';

// There is no navigator here, so focus is made to mean mounted. The factory requires React itself
// because jest lifts it above the imports.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: require('react').useEffect }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

test('a screen is opened, photographed, read for whole seconds from where it was, and left', () => {
  jest.useFakeTimers();
  const { unmount } = renderHook(() => {
    const analytics = usePostAnalysisData(7);
    analytics.setCurrentRef({ scroll_top: 120 });
    useScreenRecords(analytics);
  });
  jest.advanceTimersByTime(2900);
  events.emit('screenshot');
  jest.advanceTimersByTime(1200);
  unmount();

  // Part seconds are dropped: 2900 ms give 2, and 2900 + 1200 = 4100 ms give 4, as a screenshot
  // doesn't restart the count.
  expect(jest.mocked(sendAnylysisData).mock.calls).toMatchObject([
    [{ page: 7, type: 0 }],
    [{ page: 7, type: 3, browsing_time: 2, init_y: 120 }],
    [{ page: 7, type: 2, browsing_time: 4, init_y: 120 }],
    [{ page: 7, type: 1, button_id: 101 }],
  ]);
  jest.useRealTimers();
});
