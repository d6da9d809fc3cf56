import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { mobileOf, showCap } from './phoneNumber';

const SECONDS_BETWEEN = 60;

type Words = {
  /** Of the control, once a further code can be asked for. */
  again: string;
  noNumber: string;
  sent: string;
  /** Before what the server says when it refuses. */
  refused?: string;
};

/** Asks for codes by SMS, one a minute. */
class SmsCode {
  private readonly words: Words;
  sendCapText = '发送验证码';
  isCounting = false;
  private stopCounting = () => {};

  constructor(words: Words) {
    this.words = words;
    makeAutoObservable<this, 'words' | 'stopCounting'>(
      this,
      { words: false, stopCounting: observableRef },
      { autoBind: true },
    );
  }

  async send(phone: string): Promise<void> {
    const { code: areaCode } = stores.acodeStore;
    const { noNumber, sent, refused = '' } = this.words;
    if (!phone) return toast.info(noNumber);
    if (!showCap(phone, areaCode)) return toast.info('手机号码不符合规范!');
    if (this.isCounting) return;

    this.startCounting();
    const { code, message } = await api.sendCaptcha({ mobile: mobileOf(phone, areaCode) });
    if (code === 0) toast.info(sent);
    else toast.error(refused + message);
  }

  /** Students leave the app to read the SMS, and timers stand still then: the clock alone counts. */
  private startCounting() {
    const start = clock.now();
    const show = () => {
      const left = SECONDS_BETWEEN - Math.round((clock.now() - start) / 1000);
      this.isCounting = left > 0 && left <= SECONDS_BETWEEN;
      this.sendCapText = this.isCounting ? `重新获取${left}s` : this.words.again;
      if (!this.isCounting) this.stop();
    };
    show();
    this.stopCounting = clock.every(1000, () => runInAction(show));
  }

  stop() {
    this.stopCounting();
  }
}

/** The screen's own: who opens it anew can ask at once. */
export function useSmsCode(words: Words) {
  const [smsCode] = useState(() => new SmsCode(words));
  useEffect(() => smsCode.stop, [smsCode]);
  return smsCode;
}
