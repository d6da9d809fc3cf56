import { Linking } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { AppStoreModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';

async function askForReview(): Promise<boolean> {
  if (await AppStoreModule.requestReview().catch(() => false)) return true;
  await Linking.openURL(`https://apps.apple.com/app/id${config.appStoreId}?action=write-review`);
  return true;
}

export const AppStoreUtils = {
  /** Opens the store's page of an Android app; on iPhones asks for a review. Answers whether it could, and fails with the phone's module. */
  openAppStore: (packageId: string): Promise<boolean> =>
    IS_IOS ? askForReview().catch(() => false) : AppStoreModule.openAppStore(packageId),
};
