import { makeAutoObservable, observableRef } from 'mobx';
import { clock } from './clock';

export type ToastKind = 'text' | 'info' | 'done' | 'error';
export type ShownToast = { kind: ToastKind | 'loading'; text: string };

/** One short message or loading indicator over everything. The toast host draws what `shown` holds. */
export class NativeToast {
  shown: ShownToast | null = null;
  private cancelHiding = () => {};

  constructor() {
    makeAutoObservable<this, 'cancelHiding'>(
      this,
      { shown: observableRef, cancelHiding: false },
      { autoBind: true },
    );
  }

  show(kind: ToastKind, text: string, duration: number) {
    this.replace({ kind, text });
    this.cancelHiding = clock.after(duration, this.hide);
  }

  loading(text: string) {
    this.replace({ kind: 'loading', text });
  }

  hide() {
    this.replace(null);
  }

  private replace(toast: ShownToast | null) {
    this.cancelHiding();
    this.shown = toast;
  }
}
