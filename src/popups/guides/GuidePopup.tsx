import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePostAnalysisData } from '#/api/analytics';
import { adaptW, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { FollowTip } from './FollowTip';

export const FOLLOW_GUIDE_POPUP_STORAGE_KEY = 'hasShownFollowGuidePopup';

type Props = {
  /** What the screen shows is followed already. */
  isCollect?: boolean;
  postAnalyticsData?: ReturnType<typeof usePostAnalysisData>['postAnalyticsData'];
  /** From the screen's right edge to the middle of its follow button. */
  right?: number;
};

const TIMES = { waiting: 8000, shown: 5000, leaving: 200 };

/** Points once, on one detail page, at the follow button in the header. It takes no touches. */
export const GuidePopup = observer(function GuidePopup({
  isCollect = false,
  postAnalyticsData,
  right = 28,
}: Props) {
  const navigation = useNavigation();
  const isUnwanted = useUserStore().isNewPromotion || isCollect;
  const [phase, setPhase] = useState<keyof typeof TIMES | 'over'>('over');

  // Who comes back to the page isn't waited for again, but who gives up following is.
  useEffect(() => {
    if (isUnwanted) setPhase((before) => (before === 'shown' ? 'leaving' : 'over'));
    else if (navigation.isFocused()) setPhase('waiting');
  }, [isUnwanted, navigation]);
  useEffect(() => navigation.addListener('blur', () => setPhase('over')), [navigation]);

  const record = useEffectEvent(() => postAnalyticsData?.({ module_name: '展示关注引导图' }));
  useEffect(() => {
    if (phase === 'over') return;
    let isStill = true;
    const show = async () => {
      if ((await appStorage.getItem(FOLLOW_GUIDE_POPUP_STORAGE_KEY)).value || !isStill) return;
      await appStorage.setItem(FOLLOW_GUIDE_POPUP_STORAGE_KEY, true);
      if (!isStill) return;
      record();
      setPhase('shown');
    };
    const cancel = clock.after(TIMES[phase], () => {
      if (phase === 'waiting') void show();
      else setPhase(phase === 'shown' ? 'leaving' : 'over');
    });
    return () => {
      isStill = false;
      cancel();
    };
  }, [phase]);

  if (phase !== 'shown' && phase !== 'leaving') return null;
  return (
    <View style={styles.layer}>
      <FollowTip isLeaving={phase === 'leaving'} style={{ left: WIDTH - right - adaptW(67) }} />
    </View>
  );
});

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    paddingTop: HEIGHT_STATUSBAR + adaptW(38),
    pointerEvents: 'none',
  },
});
