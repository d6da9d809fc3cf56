/*
 * Runs both hooks in one component, as a filter bar would, and checks that the open tab and the
 * panel stay in step whichever of them is operated.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDropDown } from './useDropDown';
import { useFilterTabs } from './useFilterTabs';

test('one tab is open at a time, and it closes with the panel', () => {
  const { result } = renderHook(() => {
    const menu = useDropDown();
    return { menu, tabs: useFilterTabs(menu) };
  });
  // Reads `result.current` anew, since a handler from an earlier render would compare with an
  // outdated open tab.
  const press = (index: number) => act(() => result.current.tabs.tab(index).onPress());
  const state = () => [
    result.current.menu.isShown,
    ...[0, 1].map((index) => result.current.tabs.tab(index).isOpen),
  ];

  press(0);
  expect(state()).toEqual([true, true, false]);
  press(1);
  expect(state()).toEqual([true, false, true]);
  act(() => result.current.menu.close());
  expect(state()).toEqual([false, false, false]);
  press(1);
  press(1);
  expect(state()).toEqual([false, false, false]);
});
