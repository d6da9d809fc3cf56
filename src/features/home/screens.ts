import type { ScreenTable } from '#/navigation/screenProps';
import { BottomTabNavigator } from './BottomTabNavigator';

/** The tabs are the first thing that shows, so their code comes with the first bundle. */
export const screens: ScreenTable = { tab: BottomTabNavigator };
