/** The sheets for screens that share by themselves. */
export { PosterModal } from './PosterModal';
export { ShareModal } from './ShareModal';
