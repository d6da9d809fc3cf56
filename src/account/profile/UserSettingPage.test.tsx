/*
 * Follows a birth date from its row through picker and question to the request, with post and the
 * native picker mocked. The helper walks that path once and ends on the given button: first
 * cancel, which must send nothing, then confirm, which must send one request and fill the row.
 * This order is needed, because a row with a date no longer opens the picker.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { stores } from '#/core/state/stores';
import { drawScreens } from '#test/drawScreens';
import { UserSettingPage } from './UserSettingPage';

type Choose = { onValueChange: (event: object, date: Date) => void };
/**
 * Jest lifts mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
let mockPicker: Choose;
jest.mock('@react-native-community/datetimepicker', () => {
  // Serves as both the iOS component and Android's open, since each gets an object with
  // onValueChange. The test can then choose a date the same way on either platform.
  const keep = (props: Choose) => {
    mockPicker = props;
    return null;
  };
  return { __esModule: true, default: keep, DateTimePickerAndroid: { open: keep, dismiss() {} } };
});
jest.mock('expo-image-manipulator', () => ({}));
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test('a birth date is saved once it is confirmed, and stays', async () => {
  jest.useFakeTimers();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const press = (name: string) => user.press(screen.getByText(name));
  jest
    .mocked(post)
    .mockImplementation(async (_path, fields) => ({ code: 0, message: '', data: fields }) as never);
  createStores();
  stores.userStore.info = { id_guest: 7, token: 'token', mobile: '13800138000' };
  // Without a login setting the number compared is NaN, so the row expected to be absent below
  // isn't drawn.
  stores.appStore.config = { config: {}, html: {} };
  drawScreens({ usersetting: UserSettingPage });
  expect(screen.getByText('138****8000')).toBeOnTheScreen();
  expect(screen.queryByText('微信')).toBeNull();

  const answer = async (button: '取消' | '确定') => {
    await press('出生日期');
    // Late in the evening: no time zone may make the next day of it.
    act(() => mockPicker.onValueChange({}, new Date(2003, 4, 17, 23, 59)));
    // On Android choosing a date already confirms it, so only iOS has a button to press here.
    if (IS_IOS) await press('确定');
    await act(() => jest.advanceTimersByTimeAsync(600));
    expect(screen.getByText(/您的生日是2003-05-17/)).toBeOnTheScreen();
    await press(button);
    await act(() => jest.advanceTimersByTimeAsync(600));
  };
  const saved = () => jest.mocked(post).mock.calls.filter(([path]) => path.includes('birth'));
  await answer('取消');
  expect(saved()).toEqual([]);
  await answer('确定');
  expect(saved()).toEqual([['v1//user/birth', { birth: '2003-05-17' }]]);
  expect(screen.getByText('2003年05月17日')).toBeOnTheScreen();
  jest.useRealTimers();
});
