import { phoneSystem } from './phoneSystem';

/** The one switch between the systems: ask these, never the toolkit, which also knows "web". */
export const IS_IOS = phoneSystem === 'ios';
export const IS_ANDROID = !IS_IOS;
