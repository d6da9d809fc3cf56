/*
 * Plays the carrier's kit in memory. The code under test gets `kit`, whose operations note their
 * names and then answer, reject or hang as the script says. The test raises events by hand through
 * the same listener map that `addListener` fills, and reads back the calls, the page and the
 * listeners left.
 */
import type { CarrierEvent, CarrierEventName, CarrierKit } from '#/core/native/RNAliOnepass';

type Operation = Exclude<keyof CarrierKit, 'addListener'>;
type Script = Partial<Record<Operation, 'refuse' | 'silent'>>;

/** A carrier for tests. It agrees to everything that its script doesn't name, and tells what a test raises. */
export function scriptedKit(script: Script = {}, carrier = '中国电信') {
  const listeners = new Map<CarrierEventName, Set<(event: CarrierEvent) => void>>();
  const calls: Operation[] = [];
  /** What the one-key page was given last. */
  let page: Record<string, unknown> = {};

  const operation =
    <Answer>(name: Operation, answer: Answer) =>
    async (given?: unknown): Promise<Answer> => {
      // Noted before the script is consulted, so refused and silent calls count too.
      calls.push(name);
      if (typeof given === 'object') page = { ...given };
      if (script[name] === 'refuse') throw { code: '600011', message: `${name} failed` };
      // This promise never settles, so only a time limit of the caller's own gets it any further.
      if (script[name] === 'silent') await new Promise(() => {});
      return answer;
    };

  const kit: CarrierKit = {
    init: operation('init', true),
    checkEnvAvailable: operation('checkEnvAvailable', true),
    checkVerifyEnvAvailable: operation('checkVerifyEnvAvailable', true),
    prefetch: operation('prefetch', true),
    getOperatorType: operation('getOperatorType', carrier),
    setUIConfig: operation('setUIConfig', true),
    setDialogUIConfig: operation('setDialogUIConfig', true),
    onePass: operation('onePass', true),
    getVerifyToken: operation('getVerifyToken', true),
    hideLoginLoading: operation('hideLoginLoading', true),
    quitLoginPage: operation('quitLoginPage', true),
    addListener(name, listener) {
      // A set holds the same function once: added twice, it is called once, and the first `remove`
      // takes it away.
      const group = listeners.get(name) ?? new Set();
      listeners.set(name, group.add(listener));
      return { remove: () => void group.delete(listener) };
    },
  };

  return {
    kit,
    calls,
    page: () => page,
    raise(name: CarrierEventName, code: string, token?: string) {
      // Loops over a copy, since a listener may subscribe or unsubscribe while it is being told.
      for (const listener of [...(listeners.get(name) ?? [])]) listener({ code, msg: '', token });
    },
    // One name per listener, so an empty list means that all subscriptions were let go.
    listening: () => [...listeners].flatMap(([name, group]) => Array(group.size).fill(name)),
  };
}
