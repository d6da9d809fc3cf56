/*
 * Decides whether the badge may appear and leaves drawing it to FixedWenjuan. The questionnaire
 * store, the user store and a flag in storage must all agree.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import { IS_IOS } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { openQuestionnaire } from '#/popups/prompts/openQuestionnaire';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';
import { recordTap } from '../recordTap';
import { FixedWenjuan } from './FixedWenjuan';

const CLOSED_KEY = 'wenjuanBadgeClosed';

/** The questionnaire's badge, for students who are asked to fill it in. Once closed, it never comes back here. */
export const WenjuanBadge = observer(function WenjuanBadge({
  isScrolling,
}: {
  isScrolling: boolean;
}) {
  const tabBarHeight = useTabBarHeight();
  const { showBadge, enabled, formStateUid } = stores.wenjuanPopupStore;
  const { info } = useUserStore();
  // Counts as closed until storage has answered. Otherwise a badge closed earlier would flash up
  // at each start.
  const [isClosed, setClosed] = useState(true);
  useEffect(() => {
    void appStorage.getItem(CLOSED_KEY).then(({ value }) => setClosed(value === true));
  }, []);

  // The store remembers the last student after a logout.
  const isMeant = Boolean(info?.id_guest) && String(info?.id_guest) === formStateUid;
  // The id is compared as text: 7 matches '7'. Without the Boolean() above, a missing id would be
  // compared as 'undefined'.
  if (!showBadge || !enabled || isClosed || !isMeant) return null;

  // The state hides the badge at once, the stored flag keeps it away later. Its key names no
  // student, so closing it counts for everyone on this device.
  const closeWenjuanBadge = () => {
    recordTap('关闭调查问卷角标', ClickTypes.WenJuanClose);
    setClosed(true);
    void appStorage.setItem(CLOSED_KEY, true);
  };
  return (
    <FixedWenjuan
      isScrolling={isScrolling}
      bottom={IS_IOS ? tabBarHeight + 193 : 258}
      onClick={openQuestionnaire}
      onClose={closeWenjuanBadge}
    />
  );
});
