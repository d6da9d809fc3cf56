import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { HeaderV2 } from './HeaderV2';

const Stack = createNativeStackNavigator();
const Screen = () => <HeaderV2 title="院校" />;

test.each([
  [['univ'], 1, ['tab']],
  [['tab', 'univ', 'major'], 1, ['tab', 'univ']],
  [['univ', 'major'], 2, ['univ']],
])('from %j, %i taps on the back button lead to %j', (names, taps, left) => {
  createStores();
  const navigation = createNavigationContainerRef();
  setRootNavigation(navigation);
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: names.length - 1, routes: names.map((name) => ({ name })) }}
    >
      <Stack.Navigator>
        {['tab', 'univ', 'major'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

  const [button] = screen.getAllByRole('button', { name: '返回' }).slice(-1);
  act(() => {
    for (let tap = 0; button && tap < taps; tap += 1) fireEvent.press(button);
  });
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});
