/*
 * Opens the share menu for one favourite, with a drawn poster if its kind has one. `shareOf` gives
 * the link and texts at once; `attach` then fetches the poster's images, passes them to the
 * composer as state, and reads the finished picture back through the ref. The screen has to draw
 * the composer, or there is no ref to read from.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import type { Loose } from '#/core/values/Loose';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { useWhileHere } from '#/ui/detail/useWhileHere';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { SharePictureComposer } from '#/ui/pictures/SharePictureComposer';
import type { CollectItem } from './CollectItem';
import { shareOf } from './favouriteLinks';
import type { Shelf } from './shelves';

type Poster = Omit<ComponentProps<typeof SharePictureComposer>, 'ref'>;
type Attachments = Loose<{ share_imgs: { file_url: string }[]; share_text: string }>;

/** The composer has its new inputs by then. */
const DRAWING_TIME = 400;

/** One share at a time, since all have the one composer. Draw that in the screen. */
export function useShareOne({ place, record }: Shelf) {
  const composer = useRef<PictureHandle>(null);
  const [poster, setPoster] = useState<Poster>({ name: '' });
  const whileHere = useWhileHere();

  const attach = async (item: CollectItem, type: Poster['type']): Promise<ShareParams> => {
    const { code, data } = await api.getShareParams<Attachments>(item.type, item.cid);
    // A failed answer leaves both undefined: the poster is then drawn without these images, and
    // the share still goes on.
    const { share_imgs, share_text } = (code === 0 && data) || {};
    setPoster({ name: item.title ?? '', images: share_imgs, type });
    // Setting the state only asks for a new render. Read at once, the composer could still give
    // the poster of the share before.
    await clock.sleep(DRAWING_TIME);
    const picture = await composer.current?.getImageUri();
    return { shareImage: picture ?? undefined, shareWbText: share_text ?? undefined };
  };

  const shareOne = (item: CollectItem) => {
    const { params, module_name, picture } = shareOf(item, place);
    const pageInfo = { page: PageNames.CollectList, ...record, related_id: item.cid, module_name };
    // A kind without a `picture` yields undefined here, and spreading that adds nothing to the
    // params.
    return whileHere(
      async () => picture && attach(item, picture),
      (attached) => stores.appStore.showShareMenu({ ...params, ...attached }, pageInfo),
    );
  };

  return { shareOne, composer: <SharePictureComposer ref={composer} {...poster} /> };
}
