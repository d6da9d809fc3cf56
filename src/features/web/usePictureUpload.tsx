import { useRef } from 'react';
import { clock } from '#/core/clock';
import { needed } from '#/navigation/web/PageRequest';
import {
  type PictureSource,
  type UploadRequest,
  uploadPicture,
} from '#/navigation/web/uploadPicture';
import { useLayer } from '#/ui/layers/useLayer';
import { PictureSourceSheet } from './PictureSourceSheet';

/** The system's picker opens when the sheet has left. */
const PICKER_DELAY = 300;

/** Pictures for a page: `ask` keeps its request and opens the sheet, which the screen draws. */
export function usePictureUpload(now?: () => number) {
  const latest = useRef<UploadRequest>(null);
  const sheet = useLayer();

  const ask = (request: UploadRequest) => {
    latest.current = request;
    sheet.open();
  };

  const choose = (from: PictureSource) => {
    sheet.close();
    clock.after(PICKER_DELAY, () => uploadPicture(from, () => needed(latest.current), now));
  };

  return { ask, sheet: <PictureSourceSheet layer={sheet} onChoose={choose} /> };
}
