import { useEffect } from 'react';
import { stores } from '#/core/stores';
import { UnbuiltPage } from '#/ui/page/UnbuiltPage';

// Places of what other features will bring, with all that the tabs give them.

export function CaseSquarePlace() {
  useEffect(() => stores.homeStore.setShowCase(), []);
  return <UnbuiltPage />;
}

/** `enabled` while the guide is due; the target's tap goes to the case square. */
export function CaseSquareSameSchoolGuideMask(_: { enabled: boolean; onTargetPress: () => void }) {
  return null;
}
