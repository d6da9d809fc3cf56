import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { IS_IOS } from '#/core/device/platform';

/** Before Android 13 notifications are allowed unless the student forbids them. */
export const asksForNotifications = () => Number(Platform.Version) >= 33;

/** What every phone does for an app, also for one without modules of its own. */
export const systemApp = {
  hasNotifications: true,

  openSettings: () => Linking.openSettings(),

  /** An iPhone allows nothing before it was asked, and only the app's push module asks. */
  async mayNotify(): Promise<boolean> {
    if (IS_IOS) return false;
    if (!asksForNotifications()) return true;
    return PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  },

  /** The address that started the app, and all that are handed to it later. */
  onLink(open: (address: string) => void): void {
    Linking.getInitialURL().then(
      (address) => address && open(address),
      () => {},
    );
    Linking.addEventListener('url', ({ url }) => open(url));
  },
};
