import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { events } from '#/core/state/events';
import { useUserStore } from '#/core/state/useStores';
import { caseTabOf, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import type { ScreenProps } from '#/navigation/screenProps';
import { linkOutcome } from './caseModels';
import type { SquareModel } from './SquareModel';
import type { GuideTargets } from './useGuideTargets';
import type { SquareScroll } from './useSquareScroll';

/** Time for the tab's page to be laid out. */
const SETTLING = 120;

/** Opens the tab that a link names, and prepares the guide. For an observer. */
export function useTabLink(
  route: ScreenProps<'square'>['route'],
  model: SquareModel,
  scroll: SquareScroll,
  targets: GuideTargets,
) {
  const { info, caseInfo, mydashboard } = useUserStore();
  const isFocused = useIsFocused();
  const wanted = caseTabOf(route);
  const outcome =
    wanted && linkOutcome(wanted, { caseInfo, mydashboard, isSignedIn: Boolean(info?.token) });
  // Every link to the guide's tab counts, since the guide starts anew with each. The others count when they differ.
  const link = wanted === SAME_SCHOOL ? route.params : wanted;
  const applied = useRef<unknown>(null);

  const prepareGuide = () => {
    scroll.jumpToPin();
    requestAnimationFrame(() => {
      targets.measure();
      requestAnimationFrame(() => events.emit('caseSquareSameSchoolGuideReady'));
    });
  };

  useEffect(() => {
    if (applied.current === link || outcome === 'wait') return;
    const opensTab = typeof outcome === 'object';
    if (opensTab && !(scroll.isMeasured && isFocused)) return;
    applied.current = link;
    if (!opensTab) return;
    model.setTab(outcome.tab);
    scroll.later(SETTLING, outcome.startsGuide ? prepareGuide : scroll.scrollToPin);
  });
}
