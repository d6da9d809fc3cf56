import { action, observable } from 'mobx';
import { clock } from '#/core/time/clock';

export type ToastCard = {
  type: 'newsToast' | 'success' | 'error';
  text1?: string;
  text2?: string;
  onPress?: () => void;
  /** A new `time` starts the countdown of a news card again. */
  props?: { time?: number };
};

const DURATION = 4000;

let cancelHiding = () => {};

const replaceCard = action((card: ToastCard | null) => {
  cancelHiding();
  shownCard.set(card);
});

/** The card at the top of the screen, one at a time. The toast host draws it. */
export const shownCard = observable.box<ToastCard | null>(null, { deep: false });

export function showCard(card: ToastCard): void {
  replaceCard(card);
  cancelHiding = clock.after(DURATION, hideCard);
}

export const hideCard = () => replaceCard(null);
