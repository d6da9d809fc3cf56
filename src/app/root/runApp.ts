import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

const ROOT_COMPONENT = 'PatharAppV3';

/** The native projects ask for the app's own name, Expo Go for "main". */
export function runApp(App: ComponentType) {
  for (const name of [ROOT_COMPONENT, 'main']) AppRegistry.registerComponent(name, () => App);
}
