import { makeAutoObservable, runInAction } from 'mobx';
import { PageNames } from '#/api/analytics/ids';
import { DEVICE_INFO } from '#/core/globals';
import { IS_IOS } from '#/core/platform';
import { appStorage } from '#/core/storage/appStorage';

/** State and operations of the app as a whole: start-up, identity, transient layers. */
export class AppStore {
  /** The privacy agreement; only Android asks for it. */
  isAgreement = IS_IOS;
  androidid = '';
  bottomBar: number = PageNames.Home;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Answers false while the consent is missing. */
  async init(): Promise<boolean> {
    if (this.isAgreement) return true;
    const stored = await appStorage.getItem('isAgreeAgreement');
    runInAction(() => {
      this.isAgreement = stored.value === true;
    });
    return this.isAgreement;
  }

  /** Answers false when the consent could not be stored. */
  async setDeviceId(deviceId: string, isAgreed: boolean): Promise<boolean> {
    if (isAgreed) {
      await appStorage.setItem('version', DEVICE_INFO.version);
      const stored = await appStorage.setItem('isAgreeAgreement', true);
      if (stored.status !== 200) return false;
    }
    runInAction(() => {
      this.androidid = deviceId;
      this.isAgreement ||= isAgreed;
    });
    return true;
  }

  setBottomBar(pageId: number) {
    this.bottomBar = pageId;
  }
}
