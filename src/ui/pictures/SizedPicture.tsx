import type { ComponentProps } from 'react';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { Picture } from './Picture';

type Props = Pick<ComponentProps<typeof Picture>, 'alt' | 'style' | 'contentFit'> & {
  /** A path on the content host, or a whole address. Without one its room stays empty. */
  source?: string | null;
  width: number;
  height?: number;
};

/** A picture that is asked for in the size in which it is drawn; a square without a `height`. */
export function SizedPicture({ source, width, height = width, style, ...props }: Props) {
  const address = source && !source.includes('://') ? contentUrl(source) : source;
  return (
    <Picture
      {...props}
      source={optimizedImage(address, { width, height }) || undefined}
      style={[{ width, height }, style]}
    />
  );
}
