/*
 * Two timers, started on each focus of the screen, switch a flag on and off again, and the flag
 * decides which button is posted and where a press leads. The captures from useShareCaptures are
 * joined with the programme's own share fields before they go to the app store. The flag is
 * returned beside the capture state, so the caller's icon and the press agree.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { ShareChannel } from '#/navigation/share/ShareParams';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useShareCaptures } from '#/ui/detail/useShareCaptures';
import type { MajorInfo } from '../records';
import { programmeShare, sheetFields } from './programmeShare';

const WECHAT_FROM = 29_000;
const WECHAT_UNTIL = 35_000;

/** The share button. For a few seconds after half a minute of reading it leads straight to WeChat. */
export function useProgrammeShare(id: string, info: MajorInfo, postAnalyticsData: PostRecord) {
  const [showWxIcon, setShowWxIcon] = useState(false);
  useFocusEffect(
    useCallback(() => {
      const cancelOn = clock.after(WECHAT_FROM, () => setShowWxIcon(true));
      const cancelOff = clock.after(WECHAT_UNTIL, () => setShowWxIcon(false));
      // Without the cancels a timer could switch the icon on after the screen has lost focus. The
      // reset makes the next focus start without it and count the full 29 seconds again.
      return () => {
        cancelOn();
        cancelOff();
        setShowWxIcon(false);
      };
    }, []),
  );

  const share = useShareCaptures(
    () =>
      postAnalyticsData({
        button_id: showWxIcon ? ClickTypes.ShareWxIconClick : ClickTypes.ShareRt,
      }),
    (captures) => {
      // The captures come last, so they win over a field of the same name.
      const params = { ...programmeShare(id, info), ...captures };
      const pageInfo = { page: PageNames.NewMajor, f_related_id: id };
      if (showWxIcon) void stores.appStore.share(ShareChannel.wechat, params, pageInfo);
      else stores.appStore.showShareMenu({ ...params, ...sheetFields(info) }, pageInfo);
    },
  );
  return { ...share, showWxIcon };
}
