/*
 * Decides when the guide over the programme list may run, and feeds it with positions on the
 * screen. Once enabled, it measures the views collected in `targets` and spreads the result over
 * the mask. A press on the guide's target opens the first programme of the list, after the tap is
 * recorded.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import { globals } from '#/core/settings/globals';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { MajorListGuideMask } from '../guide/MajorListGuideMask';
import type { IndexV2Store } from '../store/IndexV2Store';
import type { GuideTargets } from './useGuideTargets';

type Props = {
  store: IndexV2Store;
  /** The programmes are on show. */
  isCurrent: boolean;
  filterCount: number;
  moreIndex: number;
  cardHeight: number;
  targets: GuideTargets;
  post: PostRecord;
};

/** Explains the programme list to students who came for it. */
export const ProgrammeGuide = observer(function ProgrammeGuide({
  store,
  isCurrent,
  targets,
  post,
  ...sizes
}: Props) {
  const { filterCount, cardHeight } = sizes;
  const isFocused = useIsFocused();
  const { guideType } = useUserStore();
  // A `cardHeight` of 0 means that no card has been laid out yet, so the guide waits for the first
  // one. Leaving the page or the screen disables it again.
  const enabled = guideType === 'major' && cardHeight > 0 && isCurrent && isFocused;

  // Undefined until the first measurement is done. Spreading undefined adds no props, so the mask
  // starts without positions.
  const [measured, setMeasured] = useState<Awaited<ReturnType<GuideTargets['measure']>>>();
  useEffect(() => {
    if (!enabled) return;
    // The measurement waits for the next frame. If the guide is disabled or `filterCount` changes
    // before that, the cleanup cancels it.
    const frame = requestAnimationFrame(() => void targets.measure(filterCount).then(setMeasured));
    return () => cancelAnimationFrame(frame);
  }, [enabled, filterCount, targets]);

  const openFirst = () => {
    // Read at the moment of the press, so it is whatever programme then stands first. With an
    // empty list nothing is recorded or opened.
    const id = store.lists.major.items[0]?.id;
    if (!id) return;
    post({
      abtest: globals.AB_TEST,
      button_id: ClickTypes.MajorDetail,
      related_id: id,
      module_name: '专业列表引导',
    });
    newRouteTo(addressTo('major', { id }));
  };
  return (
    <MajorListGuideMask {...sizes} {...measured} enabled={enabled} onTargetPress={openFirst} />
  );
});
