import type { PhoneSystem } from './phoneSystem';

/** A browser is an Android phone, or an iPhone when the address asks for one. */
export const phoneSystem: PhoneSystem =
  new URLSearchParams(globalThis.location?.search).get('platform') === 'ios' ? 'ios' : 'android';
