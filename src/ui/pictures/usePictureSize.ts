import { useEffect, useState } from 'react';
import { measurePicture } from './measurePicture';

/** A picture's own size. Nothing without an address, until it is measured, and when that fails. */
export function usePictureSize(uri: string | null | undefined) {
  const [measured, setMeasured] = useState<{ uri: string; width: number; height: number }>();
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    measurePicture(uri).then(
      ({ width, height }) => {
        if (isCurrent && width > 0 && height > 0) setMeasured({ uri, width, height });
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return measured?.uri === uri ? measured : undefined;
}
