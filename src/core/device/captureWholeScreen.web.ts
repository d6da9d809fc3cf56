import { captureView } from './captureView';

/** The library would take the whole document, which reaches as far as what is drawn out of sight. */
export const captureWholeScreen = () => captureView({ current: document.getElementById('root') });
