import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { type TabName, tabRoutes } from '#/navigation/tabs';
import { paintHints } from '#/ui/paintHints';
import { TabBar } from './TabBar';
import { tabScreens } from './tabScreens';

const Tab = createBottomTabNavigator<Record<TabName, object | undefined>>();

/** `tabScreens` has held each screen against its own route; the navigator only knows them all as one. */
const screenOf = (name: TabName) => tabScreens[name] as ComponentType;

/** The app's main screen. Each tab mounts when it is first visited and then stays. */
export const BottomTabNavigator = () => (
  <Tab.Navigator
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
