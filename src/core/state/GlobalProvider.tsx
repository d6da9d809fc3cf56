import type { PropsWithChildren } from 'react';
import { globalStore, StoreContext } from './globalStore';

export function GlobalProvider({ children }: PropsWithChildren) {
  return <StoreContext value={globalStore}>{children}</StoreContext>;
}
