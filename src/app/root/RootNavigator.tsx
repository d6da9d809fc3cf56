import {
  type EventArg,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isRunningInExpoGo } from 'expo';
import { observer } from 'mobx-react-lite';
import {
  type ComponentProps,
  type ComponentType,
  type PropsWithChildren,
  type Ref,
  useEffect,
  useRef,
} from 'react';
import { AppState, type HostInstance, Platform, StyleSheet, View } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { stores } from '#/core/state/stores';
import {
  recordRootTouch,
  recordTouchDiagnosticsAppState,
  startTouchDiagnosticsRuntime,
} from '#/core/touchDiagnostics';
import { appRouters, type RouteName } from '#/navigation/routes';
import { isBarLight } from '#/ui/header/SystemBar';
import { shownLayers } from '#/ui/layers/shownLayers';
import { colors } from '#/ui/theme';
import { preloadScreens, RouteScreen } from '../RouteScreen';
import { sampleOf } from '../samples';
import { useScreenshotShare } from '../share/useScreenshotShare';
import { BottomTabNavigator } from '../tabs/BottomTabNavigator';
import { browserLinking } from './browserLinking';

const Stack = createNativeStackNavigator<Record<RouteName, object | undefined>>();

const RISING: readonly RouteName[] = ['login', 'preference'];

/** iOS 26 swipes back by itself; a second gesture over it would fight with lists that scroll sideways. */
const hasOwnSwipeBack = IS_IOS && Number.parseInt(String(Platform.Version), 10) >= 26;

/** Expo Go keeps the bar to itself, and would complain. */
const HAS_OWN_BAR = IS_IOS && !isRunningInExpoGo();

const screenOf = (name: RouteName) =>
  (name === 'tab' ? BottomTabNavigator : RouteScreen) as ComponentType;

/** Touches that miss the pages tell the diagnostics of an invisible layer. They are never claimed. */
const noteTouch = () => {
  recordRootTouch();
  return false;
};

/** In browsers the way back is no key that the picture over a page could hear. The library restores the address. */
function closePictureFirst(event: EventArg<'beforeRemove', true, { action: NavigationAction }>) {
  const { type, source } = event.data.action;
  if (type !== 'GO_BACK' || source || !stores.imageStore.isModalOpen) return;
  event.preventDefault();
  stores.imageStore.closeModal();
}

type PagesProps = PropsWithChildren<{ ref: Ref<HostInstance> }>;

/** While a layer lies over them, phones' screen readers can't reach the pages. */
const Pages = observer(function Pages({ ref, children }: PagesProps) {
  const isCovered = shownLayers.some(({ isOpen }) => isOpen);
  return (
    <View
      ref={ref}
      collapsable={false}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      style={styles.pages}
      onStartShouldSetResponderCapture={noteTouch}
    >
      {children}
    </View>
  );
});

type Props = Partial<ComponentProps<typeof NavigationContainer>>;

/** All screens in one stack. Children lie over the pages. */
export const RootNavigator = observer(function RootNavigator({ children, ...container }: Props) {
  const pages = useRef(null);
  useScreenshotShare(pages);
  useEffect(preloadScreens, []);

  useEffect(() => {
    const stop = startTouchDiagnosticsRuntime();
    const appState = AppState.addEventListener('change', recordTouchDiagnosticsAppState);
    return () => {
      appState.remove();
      stop();
    };
  }, []);

  return (
    <NavigationContainer linking={browserLinking} {...container}>
      <Pages ref={pages}>
        <Stack.Navigator
          screenOptions={{
            headerShown: false,
            animation: 'slide_from_right',
            fullScreenGestureEnabled: !hasOwnSwipeBack,
            ...(HAS_OWN_BAR && ({ statusBarStyle: isBarLight.get() ? 'light' : 'dark' } as const)),
          }}
          screenListeners={{ beforeRemove: closePictureFirst }}
          screenLayout={({ route, children: screen }) => {
            const Sample = sampleOf(route.params);
            return Sample ? <Sample /> : screen;
          }}
        >
          {appRouters.map((route) => (
            <Stack.Screen
              key={route.name}
              name={route.name}
              component={screenOf(route.name)}
              // With defaults, even empty ones, a screen's parameters are always a record.
              initialParams={'initialParams' in route ? route.initialParams : {}}
              options={RISING.includes(route.name) ? { animation: 'slide_from_bottom' } : undefined}
            />
          ))}
        </Stack.Navigator>
      </Pages>
      {children}
    </NavigationContainer>
  );
});

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: colors.white },
});
