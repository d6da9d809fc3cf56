/*
 * Draws the logo and name of a programme in a card of fixed height, pressable when a handler is
 * given. The table around it tells through `TableLook` whether it is a still one, and that decides
 * if room is kept for buttons.
 */
import { type ReactNode, use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AwaitedLogo } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { fullName, type PkItem } from './records';
import { TableLook } from './TableLook';

type Props = {
  column: PkItem;
  lines?: number;
  /**
   * Without it the face is disabled. `children` are siblings of the face, not inside it, so their
   * taps are their own.
   */
  onPress?: () => void;
  /** What lies over the card, such as buttons in its corners. */
  children?: ReactNode;
};

/**
 * Just fits a live card with three lines of name: borders 2, padding 8, margin 18, panel 79,
 * margin 4 and text 3 × 15 make 156.
 */
export const CARD_HEIGHT = 156;

/** A programme at the head of its column. */
export function ColumnCard({ column, lines = 3, onPress, children }: Props) {
  const { isStill } = use(TableLook);
  return (
    <View style={styles.card}>
      <Pressable role="button" disabled={!onPress} onPress={onPress} style={styles.face}>
        <View style={[styles.panel, !isStill && styles.belowButtons]}>
          <AwaitedLogo uri={column.imageurl} style={styles.logo} />
        </View>
        <Text numberOfLines={lines} style={styles.name}>
          {fullName(column)}
        </Text>
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#EDEEF2',
    borderRadius: radii.s,
  },
  face: { flex: 1, padding: 4 },
  panel: {
    height: 79,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.s,
    backgroundColor: '#F7F8F9',
  },
  belowButtons: { marginTop: 18 },
  logo: { width: 71, height: 65 },
  name: { marginTop: 4, fontSize: 12, lineHeight: 15, fontWeight: '500', color: colors.title },
});
