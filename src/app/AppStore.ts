import { makeAutoObservable, runInAction } from 'mobx';
import { PageNames } from '#/api/analytics/ids';
import { DEVICE_INFO } from '#/core/globals';
import type { AdvertisingIds } from '#/core/native/modules';
import { IS_IOS } from '#/core/platform';
import { appStorage } from '#/core/storage/appStorage';

/** State and operations of the app as a whole: start-up, identity, transient layers. */
export class AppStore {
  /** The privacy agreement; only Android asks for it. */
  isAgreement = IS_IOS;
  /** The server's configuration has been loaded, or given up. */
  finishConfig = false;
  /** Review mode: the server has switched logins and what hangs on them off. */
  isReview = false;

  androidid = '';
  idfv = '';
  idfa = '';
  caid = '';
  oaid = '';
  vaid = '';
  aaid = '';
  asa_token = '';
  clickid = '';
  trackid = '';
  promotion_code = '';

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

  setOaid({ oaid, vaid, aaid }: AdvertisingIds) {
    this.oaid = oaid;
    this.vaid = vaid;
    this.aaid = aaid;
  }

  setBottomBar(pageId: number) {
    this.bottomBar = pageId;
  }
}
