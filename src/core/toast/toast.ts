import { events } from '#/core/state/events';
import { NativeToast, type ToastKind } from './NativeToast';

export type ToastEvent = { type: ToastKind | 'loading'; text: string; duration: number };

/** The facade's own: an indicator that the root shows for an event is not ours to hide. */
export const loadingToast = new NativeToast();

const message =
  (type: ToastKind) =>
  (text: string, duration = 2000) =>
    events.emit('toast', { type, text, duration });

/** Short messages from anywhere. Before the root view listens they are lost, not queued. */
export const toast = {
  text: message('text'),
  info: message('info'),
  done: message('done'),
  error: message('error'),
  loading: (text: string) => loadingToast.loading(text),
  hide: () => loadingToast.hide(),
};
