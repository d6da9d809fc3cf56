import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';

const ROOT_COMPONENT = 'PatharAppV3';

export function runApp(App: ComponentType) {
  AppRegistry.registerComponent(ROOT_COMPONENT, () => App);
  // Here the tag is the element itself, which the phones' types don't know.
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(ROOT_COMPONENT, { rootTag, initialProps: {} });
}
