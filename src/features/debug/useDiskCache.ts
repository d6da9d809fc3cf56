import { useCallback, useEffect, useState } from 'react';
import { IS_ANDROID } from '#/core/device/platform';
import { UtilModule } from '#/core/native/modules';
import { toast } from '#/core/toast/toast';

/** What the app takes of an Android phone's disk, as the phone writes it. */
export function useDiskCache() {
  const [size, setSize] = useState<string | number>(0);

  const getCacheSize = useCallback(async () => {
    if (IS_ANDROID) setSize((await UtilModule.getAppCache()).diskCacheSize);
  }, []);
  useEffect(() => void getCacheSize().catch(() => {}), [getCacheSize]);

  const clear = async () => {
    await UtilModule.clearAllCache();
    toast.info('清除缓存成功！');
    await getCacheSize();
  };
  return { size, clear };
}
