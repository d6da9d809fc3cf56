import { RootNavigation } from './RootNavigation';
import type { TabName } from './tabs';

/**
 * Switches to a tab from anywhere and closes what lies over it. Plain `navigate` would lay a second
 * tab bar over a detail screen.
 */
export function openTab(name: TabName, params?: object): void {
  RootNavigation.navigate('tab', { screen: name, params }, { pop: true });
}
