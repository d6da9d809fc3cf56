import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, Suspense } from 'react';
import { Platform } from 'react-native';
import { IS_IOS } from '#/core/platform';
import { appRouters, type RouteName } from '#/navigation/routes';
import { UnbuiltPage } from '#/ui/page/UnbuiltPage';
import { screens } from './screens';

const Stack = createNativeStackNavigator<Record<RouteName, object | undefined>>();

const RISING: readonly RouteName[] = ['login', 'preference'];

/** iOS 26 swipes back by itself; a second gesture over it would fight with lists that scroll sideways. */
const hasOwnSwipeBack = IS_IOS && Number.parseInt(String(Platform.Version), 10) >= 26;

/** `screens` has held each screen against its own route; the navigator only knows them all as one. */
const screenOf = (name: RouteName) => (screens[name] ?? UnbuiltPage) as ComponentType;

export function RootNavigator() {
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        animation: 'slide_from_right',
        fullScreenGestureEnabled: !hasOwnSwipeBack,
      }}
      screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
    >
      {appRouters.map((route) => (
        <Stack.Screen
          key={route.name}
          name={route.name}
          component={screenOf(route.name)}
          initialParams={'initialParams' in route ? route.initialParams : undefined}
          options={RISING.includes(route.name) ? { animation: 'slide_from_bottom' } : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}
