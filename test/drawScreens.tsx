import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { OverlayHost } from '#/ui/layers/OverlayHost';

const Stack = createNativeStackNavigator();

/** The navigator of the screens that were drawn last. */
export const navigation = createNavigationContainerRef<Record<string, object | undefined>>();

/**
 * Draws screens by their routes as the app does, with the layers above them. Of the `open` ones the last is on
 * show; without any it is the first screen.
 */
export function drawScreens(
  screens: Record<string, ComponentType<never>>,
  ...open: { name: string; params?: object }[]
) {
  setRootNavigation(navigation);
  return render(
    <GestureHandlerRootView>
      <NavigationContainer
        ref={navigation}
        initialState={open.length > 0 ? { routes: open } : undefined}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {Object.entries(screens as Record<string, ComponentType<{ route: object }>>).map(
            ([name, Screen]) => (
              <Stack.Screen key={name} name={name}>
                {({ route }) => <Screen route={route} />}
              </Stack.Screen>
            ),
          )}
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </GestureHandlerRootView>,
  );
}
