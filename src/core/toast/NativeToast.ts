import { makeAutoObservable, observableRef } from 'mobx';
import { clock } from '#/core/time/clock';

export type ToastKind = 'text' | 'info' | 'done' | 'error';
export type ShownToast = { kind: ToastKind | 'loading'; text: string };

/** Work that ends sooner shows no indicator, and one that shows stays long enough to be read. */
const GRACE_TIME = 300;
const MIN_SHOW_TIME = 500;

/** One short message or loading indicator over everything. The toast host draws what `shown` holds. */
export class NativeToast {
  shown: ShownToast | null = null;
  private loadingSince = 0;
  private cancelNext = () => {};

  constructor() {
    makeAutoObservable<this, 'loadingSince' | 'cancelNext'>(
      this,
      { shown: observableRef, loadingSince: false, cancelNext: false },
      { autoBind: true },
    );
  }

  show(kind: ToastKind, text: string, duration: number) {
    this.replace({ kind, text });
    this.cancelNext = clock.after(duration, () => this.replace(null));
  }

  loading(text: string) {
    const toast: ShownToast = { kind: 'loading', text: text || 'Loading...' };
    if (this.isLoading) {
      this.replace(toast);
      return;
    }
    this.cancelNext();
    this.cancelNext = clock.after(GRACE_TIME, () => {
      this.loadingSince = clock.now();
      this.replace(toast);
    });
  }

  hide() {
    const left = this.isLoading ? MIN_SHOW_TIME - clock.since(this.loadingSince) : 0;
    this.cancelNext();
    if (left > 0) this.cancelNext = clock.after(left, () => this.replace(null));
    else this.replace(null);
  }

  private get isLoading() {
    return this.shown?.kind === 'loading';
  }

  private replace(toast: ShownToast | null) {
    this.cancelNext();
    this.shown = toast;
  }
}
