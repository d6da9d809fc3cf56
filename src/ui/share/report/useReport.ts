import { useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { contentUrl } from '#/core/addresses/contentUrl';
import { useLayer } from '#/ui/layers/useLayer';

type Options = {
  /** The mini-program's page, without a leading slash, and its query. */
  page: string;
  scene: string;
  /** Sends one of the screen's clicks. */
  record: (button_id: number) => void;
};

export type Report = ReturnType<typeof useReport>;

/** A screen's report: whether its preview is up, and the mini-program code that belongs in it. */
export function useReport({ page, scene, record }: Options) {
  const { isOpen, open, close } = useLayer();
  // By scene: the picture of one thing must never carry the code of another.
  const [codes, setCodes] = useState<Record<string, string>>({});

  async function toDownload() {
    open();
    record(ClickTypes.Download);
    const { code, data } = await api.getQrCode<string>(page, scene);
    if (code !== 0 || !data) return;
    setCodes((known) => ({ ...known, [scene]: `data:image/jpeg;base64,${data}` }));
  }

  const code = codes[scene] ?? contentUrl('/orv-app/major/wx-mini-program-qrcode.jpeg');
  return { isOpen, code, toDownload, close, record };
}
