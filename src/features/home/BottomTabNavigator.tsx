/*
 * Builds the bottom bar from `tabRoutes`, which decides the tabs and their order, while `BUTTONS`
 * adds label and icon by name. `home` opens `HomePlaceholder` and the other tabs `UnbuiltPage`. A
 * tap also gives the tab's `pageId` to the app store, beside the navigator's own switch.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { BASE_COLOR } from '#/core/layout';
import { useAppStore } from '#/core/useStores';
import { type TabName, tabRoutes } from '#/navigation/tabs';
import {
  Compass,
  FileBadge,
  House,
  type Icon as IconComponent,
  School,
  UserRound,
} from '#/ui/icons';
import { UnbuiltPage } from '#/ui/page/UnbuiltPage';
import { HomePlaceholder } from './HomePlaceholder';

/**
 * Made once outside the component: a navigator created while rendering would be a new component
 * each time, and its screens would lose their state.
 */
const Tab = createBottomTabNavigator<Record<TabName, object | undefined>>();

/**
 * Keyed by `TabName`, so a tab without a label and icon doesn't compile.
 */
const BUTTONS: Record<TabName, { label: string; Icon: IconComponent }> = {
  home: { label: '首页', Icon: House },
  apply: { label: '院校', Icon: School },
  square: { label: 'OFFER', Icon: FileBadge },
  course: { label: '发现', Icon: Compass },
  me: { label: '我的', Icon: UserRound },
};

export const BottomTabNavigator = observer(function BottomTabNavigator() {
  const appStore = useAppStore();

  // With `initialRoute`, going back from another tab leads to `home` and not through the tabs
  // visited before.
  return (
    <Tab.Navigator
      initialRouteName="home"
      backBehavior="initialRoute"
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: BASE_COLOR,
        tabBarInactiveTintColor: '#7A7F8A',
        tabBarIconStyle: styles.icon,
        tabBarLabelStyle: styles.label,
      }}
    >
      {tabRoutes.map(({ name, initialParams }) => {
        const { label, Icon } = BUTTONS[name];
        return (
          <Tab.Screen
            key={name}
            name={name}
            component={name === 'home' ? HomePlaceholder : UnbuiltPage}
            initialParams={initialParams}
            listeners={{ tabPress: () => appStore.setBottomBar(initialParams.pageId) }}
            options={{
              tabBarLabel: label,
              // The navigator passes in the active or inactive tint, so icon and label change
              // colour together.
              tabBarIcon: ({ color }) => <Icon color={color} size={24} />,
            }}
          />
        );
      })}
    </Tab.Navigator>
  );
});

const styles = StyleSheet.create({
  /** Chinese letters are taller than the navigator's own label, so the icon leaves them room. */
  icon: { height: 23 },
  label: { fontSize: 11, lineHeight: 15 },
});
