import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { EventTypes, getPortrait, PageNames, usePostAnalysisData } from '#/api/analytics';
import { NO_REPLY } from '#/api/noReply';
import { useAppStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { Layer } from '#/ui/layers/Layer';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { StageQuestions } from './StageQuestions';

const LONGEST_WAIT = 3000;

/** Asks who uses the app and how far they are with their plans, unless the server knows it of this device. */
export const StageGuideMask = observer(function StageGuideMask() {
  const { config, deviceId } = useAppStore();
  const { user_portrait } = config;
  const { postAnalyticsData } = usePostAnalysisData(PageNames.StageGuideMask);
  const [isVisible, setVisible] = useState(false);
  /** While a further look-up runs, other pop-ups may come though the mask is still there. */
  const [isHeld, setHeld] = useState(false);
  useModalLock('stage-guide-mask', isHeld);
  useLayerReport('stage_guide_mask', isVisible);

  const hide = () => {
    setVisible(false);
    setHeld(false);
  };
  useCloseAll(hide);

  useEffect(() => {
    if (deviceId === 'unknown') return;
    const decide = (shows: boolean, module_name: string) => {
      setVisible(shows);
      setHeld(shows);
      postAnalyticsData({ type: EventTypes.PageEvent, module_name });
    };
    if (Number(user_portrait) !== 1) {
      decide(false, '接口配置未开启用户画像');
      return;
    }

    let isNewest = true;
    void clock.within(LONGEST_WAIT, getPortrait(), null).then((answer) => {
      if (!isNewest) return;
      // A record host that is out of reach couldn't take the answers: the next start asks again.
      if (!answer || answer.code === NO_REPLY) {
        setVisible(false);
        return;
      }
      const isKnown = answer.code === 0 && Object.keys(answer.data?.current ?? {}).length > 0;
      decide(
        !isKnown,
        isKnown ? '用户画像数据存在,不展示用户画像引导页' : '用户画像数据不存在,展示用户画像引导页',
      );
    });
    return () => {
      isNewest = false;
      setHeld(false);
    };
  }, [user_portrait, deviceId, postAnalyticsData]);

  return (
    <Layer isOpen={isVisible} backdropColor="#78A1FF">
      <StageQuestions onDone={hide} />
    </Layer>
  );
});
