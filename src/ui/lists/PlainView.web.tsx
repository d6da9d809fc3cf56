import { StyleSheet } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import type { PlainViewProps } from './PlainView';

/** The toolkit's view gets ready for touches and measurements, which costs more than drawing it. */
export const PlainView = ({ style, children }: PlainViewProps) =>
  element('div', { style: [styles.box$raw, style], children });

const styles = StyleSheet.create({
  // The ending makes one rule of it, which all other styles outrank.
  box$raw: {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    boxSizing: 'border-box',
    borderStyle: 'solid',
    borderWidth: 0,
  },
});
