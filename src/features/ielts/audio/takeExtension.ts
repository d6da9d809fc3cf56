import { IS_IOS } from '#/core/device/platform';

/** A take holds AAC on both systems, whatever it is called; the server expects these names. */
export const TAKE_EXTENSION = IS_IOS ? 'm4a' : 'mp3';
