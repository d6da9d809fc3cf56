import { Image } from 'expo-image';
import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';

const ROOT_COMPONENT = 'PatharAppV3';

/** The toolkit leaves the keys of links to the browser, which knows only those that have an address. */
function openByKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (key !== 'Enter' || repeat || !(target instanceof HTMLElement)) return;
  if (target.getAttribute('role') !== 'link' || target.tagName === 'A') return;
  // Or the same press would answer the dialog that it opens.
  event.preventDefault();
  target.click();
}

export function runApp(App: ComponentType) {
  // A picture without a name is an ornament. The library leaves that open, and screen readers read its address.
  Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
  document.addEventListener('keydown', openByKey, true);
  AppRegistry.registerComponent(ROOT_COMPONENT, () => App);
  // Here the tag is the element itself, which the phones' types don't know.
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(ROOT_COMPONENT, { rootTag, initialProps: {} });
}
