import type { ComponentProps, CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import type { Picture as PhonePicture } from './Picture';

type Props = Pick<ComponentProps<typeof PhonePicture>, 'alt' | 'style' | 'onError'> & {
  source?: string | { uri: string };
  contentFit?: CSSProperties['objectFit'];
  onLoad?: () => void;
};

/** One element where the library needs four, because a long list draws hundreds of them. */
export function Picture({ alt = '', source, contentFit, style, onLoad, onError }: Props) {
  const src = typeof source === 'string' ? source : source?.uri;
  // Browsers draw a grey frame around a picture without an address.
  if (!src) return element('div', { style: [styles.picture$raw, style] });
  return element('img', {
    alt,
    draggable: false,
    decoding: 'async',
    src,
    style: [styles.picture$raw, contentFit && { objectFit: contentFit }, style],
    onLoad,
    onError: onError && (() => onError({ error: '' })),
  });
}

const styles = StyleSheet.create({
  picture$raw: {
    /** Like all views; others that come before it would be painted over it. */
    position: 'relative',
    flexShrink: 0,
    display: 'flex',
    width: '100%',
    height: '100%',
    objectFit: 'cover',
    boxSizing: 'border-box',
    borderStyle: 'solid',
    borderWidth: 0,
  },
});
