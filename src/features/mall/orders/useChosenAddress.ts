import { useEffect, useState } from 'react';
import type { ShippingAddress } from '#/account/types';
import { useUserStore } from '#/core/state/useStores';

/** One that comes straight from the editor is in no list yet. */
type Choice = { address: ShippingAddress; wasListed: boolean };

const choiceOf = (address: ShippingAddress | null): Choice | null =>
  address && { address, wasListed: true };

/**
 * Where a parcel goes, for an observer. A listed address follows its entry through edits, and goes with it.
 * @param start the default that is known already, or that of the list which is loaded now
 */
export function useChosenAddress(start: 'known' | 'loaded') {
  const userStore = useUserStore();
  const [choice, setChoice] = useState(() =>
    start === 'known' ? choiceOf(userStore.defaultAddress) : null,
  );
  const [isKnown, setKnown] = useState(start === 'known');

  useEffect(() => {
    void userStore.loadAddressList().then(() => {
      if (start === 'known') return;
      setChoice(choiceOf(userStore.defaultAddress));
      setKnown(true);
    });
  }, [userStore, start]);

  const entry =
    choice && userStore.address.find(({ id }) => String(id) === String(choice.address.id));
  if (entry && !choice.wasListed) setChoice(choiceOf(entry));

  return {
    /** Before that nothing can be said of it, or chosen. */
    isKnown,
    address: entry ?? (choice?.wasListed ? null : (choice?.address ?? null)),
    choose: (address: ShippingAddress) => setChoice({ address, wasListed: false }),
  };
}
