import type { ComponentProps, CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { Picture as PhonePicture } from './Picture';

type Props = Pick<ComponentProps<typeof PhonePicture>, 'alt' | 'style' | 'onError'> & {
  source?: string | { uri: string };
  contentFit?: CSSProperties['objectFit'];
  onLoad?: () => void;
};

const FILL: CSSProperties = {
  /** Like all views; others that come before it would be painted over it. */
  position: 'relative',
  display: 'block',
  flexShrink: 0,
  width: '100%',
  height: '100%',
  boxSizing: 'border-box',
  borderStyle: 'solid',
  borderWidth: 0,
};

/** One element where the library needs four, because a long list draws hundreds of them. */
export function Picture({ alt = '', source, contentFit = 'cover', style, onLoad, onError }: Props) {
  return (
    <img
      alt={alt}
      draggable={false}
      decoding="async"
      src={typeof source === 'string' ? source : source?.uri}
      style={{ ...FILL, objectFit: contentFit, ...(StyleSheet.flatten(style) as CSSProperties) }}
      onLoad={onLoad}
      onError={() => onError?.({ error: '' })}
    />
  );
}
