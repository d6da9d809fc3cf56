/*
 * Draws text in a browser as a single span, with the caller's style laid over the base rules. A
 * limit of 1 keeps the words on one line with an ellipsis, a larger one clamps them to that many
 * lines, and 0 or none leaves them free.
 */
import { StyleSheet } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import type { PlainTextProps } from './PlainText';

/** One component where the toolkit needs four. Inside another text it keeps that one's type. */
export const PlainText = ({ style, numberOfLines: lines, children }: PlainTextProps) =>
  element('span', {
    style: [
      styles.text$raw,
      lines === 1 && styles.line$raw,
      lines && lines > 1 && [styles.lines$raw, { WebkitLineClamp: lines }],
      style,
    ],
    children,
  });

/** Rules that only browsers know. */
const RULES: Record<'text$raw' | 'line$raw' | 'lines$raw', object> = {
  text$raw: {
    position: 'relative',
    boxSizing: 'border-box',
    fontFamily: 'System',
    textAlign: 'start',
    overflowWrap: 'break-word',
  },
  line$raw: {
    maxWidth: '100%',
    minWidth: 0,
    overflow: 'clip',
    whiteSpace: 'nowrap',
    textOverflow: 'ellipsis',
  },
  lines$raw: {
    display: '-webkit-box',
    overflow: 'clip',
    whiteSpace: 'pre-wrap',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
};

/**
 * Typed as plain objects, the rules may hold values that native styles lack, such as
 * `-webkit-box`.
 */
const styles = StyleSheet.create(RULES);
