import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Image } from 'react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Find } from './Find';

jest.mock('#/navigation/newRouteTo');
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const Stack = createNativeStackNavigator();

const rows = [
  { id: 5, id_news: 88, title: '录取案例', type: 3, reading: 7_001 },
  { id: 6, title: '申请攻略', reading: 7_002 },
];

test('the page does without its entries, and opens what an article stands for', async () => {
  jest.spyOn(Image, 'getSize').mockReturnValue(undefined);
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 't' };
    stores.homeStore.tabs = [{ name: '攻略', type: 12, currentpage: 1, list: rows, is_end: true }];
  });
  const failures = [new Error('no answer')];
  jest.mocked(post).mockImplementation(async (path) => {
    const isRefused = path === 'v1/discover/index';
    const failure = isRefused && failures.pop();
    if (failure) throw failure;
    return { code: isRefused ? 500 : 0, message: '', data: {} } as never;
  });

  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="course" component={Find} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('加载失败了');
  await act(async () => void fireEvent.press(screen.getByText('刷新')));
  screen.getByText('更多探索');
  // Nobody counts the readers of a case.
  expect(screen.queryByText('7001')).toBeNull();
  screen.getByText('7002');

  const shown = screen.getByText('录取案例');
  await act(async () => {
    fireEvent.press(shown);
    fireEvent.press(shown);
  });
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([['case?id=88']]);
  const taps = jest
    .mocked(post)
    .mock.calls.flatMap(([, fields]) => (fields?.button_id === 230 ? [fields] : []));
  expect(taps).toMatchObject([{ page: 140, related_id: 5 }]);
});
