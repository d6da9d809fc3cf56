/*
 * Checks that a late answer to a follow request is reported in either case, but closes the dialog
 * only while it still shows the programme that was asked about.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { FollowTypesModal } from './FollowTypesModal';

jest.mock('#/api/client/post');
jest.mock('#/ui/layers/Layer', () => ({ Layer: 'Layer' }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

test.each([
  ['closes its own dialog', 1, 1],
  ['leaves that of another programme open', 2, 0],
])('a late answer is reported, and %s', async (_, shownByThen, closings) => {
  createStores();
  // The request stays open until the test calls `answer`, so the dialog can change in between.
  let answer = () => {};
  jest.mocked(post).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ code: 0, message: '', data: null });
    }),
  );
  const [close, report] = [jest.fn(), jest.fn()];
  // Both questions share `report` but are separate objects, since the modal compares them by
  // identity.
  const questions = [1, 2].map((major_id) => ({ major_id, defaultIds: [3], report }));
  const dialog = (id: number) => (
    <FollowTypesModal layer={{ isOpen: true, value: questions[id - 1], close }} options={[]} />
  );
  render(dialog(1));
  fireEvent.press(screen.getByText('确定'));
  screen.rerender(dialog(shownByThen));
  await act(async () => answer());
  // With no options drawn, the selection is still the locked default, 3.
  expect(report.mock.calls).toEqual([['3']]);
  expect(close).toHaveBeenCalledTimes(closings);
});
