import { useRef } from 'react';
import type { PictureHandle } from '../pictures/PictureHandle';
import { useWhileHere } from './useWhileHere';

/** Named as a share's parameters are. A capture that has failed is missing. */
export type ShareCaptures = { shareWxMinIcon?: string; shareImage?: string };

/**
 * The share of a page with pictures of its own: `card` is the ref of its `MiniProgramShareCard`, `picture` that
 * of its `SharePictureComposer`, if it has one.
 * @param onPress records the tap
 */
export function useShareCaptures(onPress: () => void, share: (captures: ShareCaptures) => void) {
  const card = useRef<PictureHandle>(null);
  const picture = useRef<PictureHandle>(null);
  const whileHere = useWhileHere();

  const capture = async (): Promise<ShareCaptures> => {
    onPress();
    const shareWxMinIcon = (await card.current?.getImageUri()) ?? undefined;
    const shareImage = (await picture.current?.getImageUri()) ?? undefined;
    return { shareWxMinIcon, shareImage };
  };
  return { card, picture, openShare: () => void whileHere(capture, share) };
}
