/*
 * Checks that a screen reloads the columns it last showed, not the ids it was opened with, once
 * another screen has used the shared store.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { idsOf, PkStore } from '../PkStore';
import { handOverComparison, useOwnComparison } from './useOwnComparison';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

test('a deleted programme stays away, also after a picker that was left while it loaded', async () => {
  const store = new PkStore();
  stores.pkStore = store;
  // Answers with one bare record per requested id, so the ids in the store mirror the request.
  jest.spyOn(api, 'compareIndex').mockImplementation(async (fields) => ({
    code: 0,
    message: '',
    data: {
      data: String(fields?.ids)
        .split(',')
        .map((id) => ({ id })),
    },
  }));
  const show = (ids: string) =>
    renderHook(
      (isFocused: boolean) => {
        jest.mocked(useIsFocused).mockReturnValue(isFocused);
        useOwnComparison(ids);
      },
      { initialProps: true },
    );

  const first = await show('1,2');
  await act(() => store.setPklistByIds('1,2,3', false, true));
  handOverComparison();
  // Dropping index 0 of 1,2,3 leaves 2,3, which the first screen must remember although the picker
  // loaded them.
  await act(async () => store.deleteMajor(0));

  await first.rerender(false);
  // The second screen takes over the store, which forces the first to reload on return.
  const second = await show('9');
  expect(idsOf(store.programmes)).toBe('9');
  await second.unmount();
  await first.rerender(true);
  expect(idsOf(store.programmes)).toBe('2,3');
});
