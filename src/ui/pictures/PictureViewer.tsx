/*
 * Joins the zooming pager, which is imported lazily, to a menu with one action. The image that was
 * pressed travels as the layer's value from `onLongPress` to `save`.
 */
import type { ComponentProps } from 'react';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { ActionSheet } from '../dialogs/ActionSheet';
import { useLayer } from '../layers/useLayer';
import { lazyPiece } from '../page/lazyPiece';

const ZoomPager = lazyPiece(() => import('./ZoomPager').then((m) => m.ZoomPager));

const ACTIONS = [{ id: 1, name: '保存图片' }];

type Props = Omit<ComponentProps<typeof ZoomPager>, 'onLongPress'> & {
  onSave?: (image: string) => void;
};

/** Pictures in full size. A long press offers to save one. */
export function PictureViewer({ onSave, ...pager }: Props) {
  const menu = useLayer<string>();
  const save = () => {
    const image = menu.value ?? '';
    // The caller is told before saving starts and nobody awaits the result, so `onSave` doesn't
    // mean that the image was stored.
    onSave?.(image);
    void saveImageToAlbum(image);
  };
  return (
    <>
      <ZoomPager {...pager} onLongPress={menu.open} />
      <ActionSheet layer={menu} action={ACTIONS} onSelect={save} />
    </>
  );
}
