import { useIsFocused } from '@react-navigation/native';
import { autorun } from 'mobx';
import { useEffect, useLayoutEffect, useMemo } from 'react';
import { usePkStore } from '#/core/state/useStores';
import { idsOf } from '../PkStore';

type Claim = { ids: string; hasLoaded: boolean };

/** The screen whose comparison the store holds. Nobody's after the picker has filled it. */
let owner: Claim | null = null;

/** What the store holds now is meant for the comparison screen that comes to the top next. */
export function handOverComparison() {
  owner = null;
}

/**
 * Loads a screen's comparison. All such screens draw the one store, so a screen that comes back to the top
 * loads its own columns again if another has loaded since.
 */
export function useOwnComparison(ids: string) {
  const store = usePkStore();
  const isFocused = useIsFocused();
  const claim = useMemo<Claim>(() => ({ ids, hasLoaded: false }), [ids]);

  // Before the screen is drawn, so that another's columns don't show up in it.
  useLayoutEffect(() => {
    if (!isFocused) return;
    const isHeld = claim.hasLoaded && (owner === claim || owner === null);
    owner = claim;
    claim.hasLoaded = true;
    if (isHeld) return;
    if (claim.ids) void store.setPklistByIds(claim.ids);
    else store.init();
  }, [isFocused, claim, store]);

  useEffect(() => {
    if (!isFocused) return;
    return autorun(() => {
      const shown = store.loadingStatus === 'success' ? idsOf(store.programmes) : store.ids;
      // A picker that was left while it loaded hands over after this screen is back on top.
      if ((owner ?? claim) === claim) claim.ids = shown;
    });
  }, [isFocused, claim, store]);
}
