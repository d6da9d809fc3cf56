import { act, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { useState } from 'react';
import { Text } from 'react-native';
import { stores } from '#/core/state/stores';
import { RouteScreen } from './RouteScreen';
import type { screens } from './screens';

let mockStarts = 0;
function MockPage() {
  const [start] = useState(() => {
    mockStarts += 1;
    return mockStarts;
  });
  return <Text>start {start}</Text>;
}

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('./screens', () => ({
  screens: { article: MockPage, webview: MockPage, deregister: MockPage },
}));

test.each<[string, keyof typeof screens, unknown, number | undefined, starts: number]>([
  ['the same id as a text', 'article', '5', 1, 1],
  ['another id', 'article', 6, 1, 2],
  ['another student', 'article', 5, 2, 2],
  ['another student, on a web page', 'webview', 5, 2, 2],
  ['another student, on the last page of a deleted account', 'deregister', 5, 2, 1],
])('an open screen after %s', async (_, name, laterId, later, starts) => {
  mockStarts = 0;
  const userStore = observable({ info: { id_guest: 1 } as object | null });
  Object.assign(stores, { userStore });
  const at = (id: unknown) => <RouteScreen route={{ name, params: { id } }} />;
  render(at(5));
  await screen.findByText('start 1');
  act(() =>
    runInAction(() => {
      userStore.info = later ? { id_guest: later } : null;
    }),
  );
  screen.rerender(at(laterId));
  expect(await screen.findByText(`start ${starts}`)).toBeOnTheScreen();
});
