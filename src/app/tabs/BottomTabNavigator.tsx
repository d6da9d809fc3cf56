import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactElement, useState } from 'react';
import { type TabName, tabRoutes } from '#/navigation/tabs';
import { paintHints } from '#/ui/paintHints';
import { TabBar } from './TabBar';
import { tabScreens } from './tabScreens';

const Tab = createBottomTabNavigator<Record<TabName, object | undefined>>();

/** `tabScreens` has held each screen against its own route; the navigator only knows them all as one. */
const screenOf = (name: TabName) => tabScreens[name] as ComponentType;

/** In a browser a link's page opens over the tabs. Drawn along with it, they would double its wait. */
function WhenSeen({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  const [isSeen, setSeen] = useState(isFocused);
  if (isFocused && !isSeen) setSeen(true);
  return isSeen ? children : null;
}

/** The app's main screen. Each tab mounts when it is first seen and then stays. */
export const BottomTabNavigator = () => (
  <Tab.Navigator
    screenLayout={({ children }) => <WhenSeen>{children}</WhenSeen>}
    initialRouteName="home"
    backBehavior="initialRoute"
    screenOptions={({ navigation, route }) => {
      // Not the focus: it also goes while a screen covers the tabs, and nobody asks again when it returns.
      const { routes, index } = navigation.getState();
      return {
        headerShown: false,
        sceneStyle: routes[index]?.key !== route.key && paintHints.asleep,
      };
    }}
    tabBar={({ state }) => <TabBar route={state.routes[state.index]} />}
  >
    {tabRoutes.map(({ name, initialParams }) => (
      <Tab.Screen key={name} name={name} component={screenOf(name)} initialParams={initialParams} />
    ))}
  </Tab.Navigator>
);
