/*
 * Draws a small coloured label whose name is at once the text shown and the key to its colours.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * `RoundTagName` is derived from these keys, so a new entry is all that a new tag needs.
 */
const LOOKS = {
  夏令营: { color: colors.white, backgroundColor: colors.brand },
  提前批次: { color: colors.white, backgroundColor: colors.brand },
  进行中: { color: colors.white, backgroundColor: '#26D854' },
  'on hold': { color: '#FF6565', backgroundColor: '#FEF1EA' },
  国际生: { color: '#FCA925', backgroundColor: '#FEF9EA' },
};

export type RoundTagName = keyof typeof LOOKS;

export const RoundTag = ({ name }: { name: RoundTagName }) => (
  <Text style={[styles.tag, LOOKS[name]]}>{name}</Text>
);

const styles = StyleSheet.create({
  tag: {
    width: 40,
    height: 14,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
  },
});
