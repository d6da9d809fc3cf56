import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { drawScreens, navigation } from '#test/drawScreens';
import { HeaderV2 } from './HeaderV2';

const Screen = () => <HeaderV2 title="院校" />;

test.each([
  [['univ'], 1, ['tab']],
  [['tab', 'univ', 'major'], 1, ['tab', 'univ']],
  [['univ', 'major'], 2, ['univ']],
])('from %j, %i taps on the back button lead to %j', (names, taps, left) => {
  createStores();
  drawScreens({ tab: Screen, univ: Screen, major: Screen }, ...names.map((name) => ({ name })));

  const [button] = screen.getAllByRole('button', { name: '返回' }).slice(-1);
  act(() => {
    for (let tap = 0; button && tap < taps; tap += 1) fireEvent.press(button);
  });
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});
