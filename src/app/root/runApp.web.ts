import { Image } from 'expo-image';
import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';

const ROOT_COMPONENT = 'PatharAppV3';

export function runApp(App: ComponentType) {
  // A picture without a name is an ornament. The library leaves that open, and screen readers read its address.
  Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
  AppRegistry.registerComponent(ROOT_COMPONENT, () => App);
  // Here the tag is the element itself, which the phones' types don't know.
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(ROOT_COMPONENT, { rootTag, initialProps: {} });
}
