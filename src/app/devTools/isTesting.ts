import { DEVICE_INFO, IS_DEBUG } from '#/core/globals';

/** In testers' builds, and wherever the app talks to another server than the students'. */
export const isTesting = () => DEVICE_INFO.version === '9.9.9' || IS_DEBUG();
