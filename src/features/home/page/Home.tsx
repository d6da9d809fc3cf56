import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useAppStore } from '#/core/useStores';
import { UnbuiltPage } from '#/ui/page/UnbuiltPage';

/** A tapped push waits until the home page has sent its record, which its placeholder does as well. */
export const HomePlaceholder = observer(function HomePlaceholder() {
  const appStore = useAppStore();
  const isKnown = appStore.deviceId !== 'unknown';

  useEffect(() => {
    if (isKnown) appStore.markHomeAnalyticsReady();
  }, [isKnown, appStore]);

  return <UnbuiltPage />;
});
