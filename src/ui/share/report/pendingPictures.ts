import { createContext, use, useId, useLayoutEffect } from 'react';
import { type PictureWait, waitForPictures } from '#/ui/pictures/waitForPictures';

/** What a report still waits for before it can be captured. */
export class PendingPictures {
  private readonly names = new Set<string>();
  private wait?: PictureWait;

  add(name: string) {
    this.names.add(name);
  }

  settle(name: string) {
    if (this.names.delete(name) && this.names.size === 0) this.wait?.countOne();
  }

  async whenShown() {
    if (this.names.size === 0) return;
    this.wait = waitForPictures(1);
    await this.wait.ended;
  }
}

export const PendingContext = createContext<PendingPictures | null>(null);

/** Holds the saving of the report around it back until the answer is called. Elsewhere it does nothing. */
export function useAwaited(source: string | null | undefined): () => void {
  const pending = use(PendingContext);
  const name = `${useId()}${source}`;
  useLayoutEffect(() => {
    if (!source) return;
    pending?.add(name);
    return () => pending?.settle(name);
  }, [pending, name, source]);
  return () => pending?.settle(name);
}
