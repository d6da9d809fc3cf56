import { onNativeEvent } from './nativeEvents';
import { platformModule } from './platformModules';

export type CarrierEventName =
  'onTokenSuccess' | 'onTokenFailed' | 'onVerifyTokenSuccess' | 'onVerifyTokenFailed';

/** "600000" is success and brings the carrier's one-time token; the other codes say what happened. */
export type CarrierEvent = { code: string; msg?: string; token?: string };

type Operations = {
  init(key: string): Promise<unknown>;
  /** Rejects where one-key login can't run: without a SIM, mobile data or a carrier that offers it. */
  checkEnvAvailable(): Promise<unknown>;
  checkVerifyEnvAvailable(): Promise<unknown>;
  prefetch(): Promise<unknown>;
  /** The carrier's name, such as "中国电信". Empty when it names none. */
  getOperatorType(): Promise<string>;
  setUIConfig(page: object): Promise<unknown>;
  setDialogUIConfig(page: object): Promise<unknown>;
  /** Opens the one-key page. What the student does there arrives as events. */
  onePass(): Promise<unknown>;
  /** Starts the check of a typed number. Its outcome arrives as an event. */
  getVerifyToken(): Promise<unknown>;
  hideLoginLoading(): Promise<unknown>;
  quitLoginPage(): Promise<unknown>;
};

/** The carriers' login: who holds the phone proves the number of its SIM with one tap. */
export type CarrierKit = Operations & {
  addListener(name: CarrierEventName, listener: (event: CarrierEvent) => void): { remove(): void };
};

type EventSource = { addListener?(name: string): void; removeListeners?(count: number): void };

function withEvents(module: Operations & EventSource): CarrierKit {
  const addListener: CarrierKit['addListener'] = (name, listener) => {
    const stop = onNativeEvent(name, (event) => listener(event as CarrierEvent));
    // iPhones raise a module's events only while the module knows of a listener.
    module.addListener?.(name);
    return {
      remove() {
        stop();
        module.removeListeners?.(1);
      },
    };
  };
  return Object.create(module, { addListener: { value: addListener } });
}

const module = platformModule('RNAliOnepass');

/** It has no stand-in: where it is missing, students log in by phone number. */
export const RNAliOnepass = module && withEvents(module as Operations & EventSource);
