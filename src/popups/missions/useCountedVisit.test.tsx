/*
 * Checks when useCountedVisit starts its reading time again, by counting calls of the mocked
 * timer.
 */
import { renderHook } from '@testing-library/react-native';
import { startPopupAwareTimer } from '../startPopupAwareTimer';
import { useCountedVisit } from './useCountedVisit';

jest.mock('@react-navigation/native', () => ({
  // Treats the page as focused, and runs the effect again when the callback's identity changes.
  useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
}));
jest.mock('../startPopupAwareTimer', () => ({ startPopupAwareTimer: jest.fn() }));

test('the reading time begins anew for another page, not for another render', () => {
  const { rerender } = renderHook(
    (id: number) => useCountedVisit({ type: 'univ', id }, '牛津大学'),
    {
      initialProps: 1,
    },
  );
  // The page object is new but equal in value.
  rerender(1);
  expect(startPopupAwareTimer).toHaveBeenCalledTimes(1);
  rerender(2);
  expect(startPopupAwareTimer).toHaveBeenCalledTimes(2);
});
