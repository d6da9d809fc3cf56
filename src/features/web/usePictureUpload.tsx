import { useRef } from 'react';
import { clock } from '#/core/time/clock';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { useLayer } from '#/ui/layers/useLayer';
import { handleUploadImage, PICTURE_SOURCES, type UploadRequest } from './bridge/handleUploadImage';
import { needed } from './bridge/PageToAppMessage';

/** The system's picker opens when the sheet has left. */
const PICKER_DELAY = 300;

/** Pictures for a page: `ask` keeps its request and opens the sheet, which the screen draws. */
export function usePictureUpload(now?: () => number) {
  const latest = useRef<UploadRequest>(null);
  const layer = useLayer();

  const ask = (request: UploadRequest) => {
    latest.current = request;
    layer.open();
  };

  const sheet = (
    <ActionSheet
      layer={layer}
      action={PICTURE_SOURCES}
      onSelect={({ id }) =>
        clock.after(PICKER_DELAY, () => handleUploadImage(id, () => needed(latest.current), now))
      }
    />
  );
  return { ask, sheet };
}
