import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { isTesting } from '#/core/settings/globals';
import { useAppStore } from '#/core/state/useStores';
import { AfterLaunch } from '#/core/time/AfterLaunch';
import { afterScrolling } from '#/core/time/afterScrolling';
import { StageGuideMask } from './guides/StageGuideMask';
import { AdvertiseView } from './overlays/AdvertiseView';
import { BatchFollowModal } from './overlays/batchFollow/BatchFollowModal';
import { DebugButton } from './overlays/DebugButton';
import { GlobalShareModal } from './overlays/GlobalShareModal';
import { HiddenWebview } from './overlays/HiddenWebview';
import { ImageModal } from './overlays/ImageModal';
import { ClueFormModal } from './overlays/leadForm/ClueFormModal';
import { TopMenuModal } from './overlays/TopMenuModal';
import { PopupHost } from './PopupHost';

/** Time for the first page to come up before the points site is loaded for later. */
const HEAD_START = 3_000;

/**
 * Every overlay that any screen may ask for. It stands once in the root, outside all screens, so its views have
 * no focus and no route of their own. A new key mounts them all afresh.
 */
export const GlobalModalHost = observer(function GlobalModalHost() {
  const appStore = useAppStore();
  const { webviewUrl } = appStore;
  const [isStarting, setIsStarting] = useState(true);
  useEffect(() => afterScrolling(HEAD_START, () => setIsStarting(false)), []);
  const isHeldBack = isStarting && webviewUrl === IntegralUrlPrefix();

  return (
    <>
      <AdvertiseView />
      <PopupHost />
      <StageGuideMask />
      {isTesting() && <DebugButton />}
      <AfterLaunch>
        {() => (
          <>
            <BatchFollowModal />
            <ImageModal />
            <ClueFormModal />
            <GlobalShareModal />
            <TopMenuModal />
          </>
        )}
      </AfterLaunch>
      <HiddenWebview
        key={webviewUrl}
        url={isHeldBack ? '' : webviewUrl}
        onLoadEnd={() => {
          // The last page may end when the next one is already asked for.
          if (appStore.webviewUrl === webviewUrl) appStore.openHiddenWebview('');
        }}
      />
    </>
  );
});
