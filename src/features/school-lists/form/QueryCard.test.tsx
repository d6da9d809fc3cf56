/*
 * Plays through the card together with the real `useListForm`, while loading, the school search
 * and the toasts are mocked. `Form` adds a button that runs `form.check`, as the page around the
 * card does.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { api } from '#/api/catalogue';
import { toast } from '#/core/toast/toast';
import { Touchable } from '#/ui/Touchable';
import { press, wait } from '#test/steps';
import { loadForm } from './loadForm';
import { QueryCard } from './QueryCard';
import { useListForm } from './useListForm';

jest.mock('#/api/catalogue', () => ({ api: { getSchools: jest.fn() } }));
jest.mock('#/core/toast/toast', () => ({ toast: { info: jest.fn() } }));
jest.mock('./loadForm', () => ({ loadForm: jest.fn() }));

const NANJING = { id: 3, college_name: '南京大学' };
/**
 * One direction gets the form past the first check, and the empty score is where it stops later.
 */
const FORM = {
  target: [{ id: 101, name: '金融', parentId: 1 }],
  college_name: '',
  college_id: '',
  score: '',
};

function Form() {
  const form = useListForm({});
  return (
    <GestureHandlerRootView>
      <QueryCard form={form} onDirections={() => {}} />
      <Touchable aria-label="立即查询" onPress={form.check} />
    </GestureHandlerRootView>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('suggestions go when their field is left or the score asked for, and failed ones come with the next focus', async () => {
  jest.mocked(loadForm).mockResolvedValue({ values: FORM, counts: {} });
  // The first search fails with code 1, and each later one finds the school.
  jest
    .mocked(api.getSchools)
    .mockResolvedValueOnce({ code: 1, message: '', data: null })
    .mockResolvedValue({ code: 0, message: '', data: [NANJING] });
  render(<Form />);
  await wait();
  const school = screen.getByPlaceholderText('请输入本科学校');
  const suggestion = () => screen.queryByText('南京大学');

  fireEvent.changeText(school, '南京');
  await wait(600);
  expect(suggestion()).toBeNull();
  fireEvent(school, 'blur');
  // Focus alone asks again after the failure, with no new typing.
  fireEvent(school, 'focus');
  await wait(600);
  expect(suggestion()).toBeOnTheScreen();
  fireEvent(school, 'blur');
  expect(suggestion()).toBeNull();
  // This time the suggestion is there without a wait, since the answer was kept.
  fireEvent(school, 'focus');
  expect(suggestion()).toBeOnTheScreen();

  // The typed 南京 isn't the full name, but a single suggestion that answers it is taken as the
  // school. So the check gets as far as the score.
  press('立即查询');
  expect(toast.info).toHaveBeenCalledWith('请输入GPA分数');
  expect(suggestion()).toBeNull();
  expect(screen.getByPlaceholderText(/请输入GPA分数/)).toBeOnTheScreen();
});
