import { makeAutoObservable } from 'mobx';

/** The dialling code in front of all phone numbers, as last chosen in this run of the app. */
export class AcodeStore {
  code = '86';
  countryName = '中国大陆';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setCountryCode({ code, name }: { code: string; name: string }) {
    this.code = code;
    this.countryName = name;
  }
}
