/*
 * Shows the classes as a row of chips that scrolls to the one the edition belongs to, with a
 * button beside it for the full catalogue. The selection is worked out from `info` at each render
 * and not stored, so a press just reports the class and the mark moves when another edition is
 * passed in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { Menu } from '#/ui/icons';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { RankClass, RankLibInfo } from '../records';
import { useChipStrip } from '../useChipStrip';

/**
 * The height includes the row's top padding of 10, which leaves 30 for the chips.
 */
export const CLASS_ROW_HEIGHT = 40;

type Props = {
  classList: readonly RankClass[];
  info: RankLibInfo;
  onSelectClass: (classId: number) => void;
  onClassOpen: () => void;
};

/** The classes of the edition's year and brand, the edition's own underlined in its colours. */
export function ClassRow({ classList, info, onSelectClass, onClassOpen }: Props) {
  const strip = useChipStrip(80);
  // Compared as texts, so 5 and '5' are the same class. With no match the index is -1: no chip is
  // marked, and pressing one always reports it.
  const selected = classList.findIndex(({ class_rs }) => String(class_rs) === String(info.class));
  // The selected name is set in 18 instead of 14, so a new selection changes the chips' widths and
  // places. Waiting 200 ms keeps the scroll from running in the middle of that change.
  useDebounce(() => strip.scrollToIndex(selected), 200, [classList, selected]);
  // `||` replaces empty colours as well as missing ones; an empty colour would make the gradient
  // invalid.
  const band = `linear-gradient(90deg, ${info.color_v3 || '#FF7A2C'}, ${info.gradientColor_v3 || '#FFB66F'})`;

  return (
    <View style={styles.row}>
      <ScrollView
        ref={strip.ref}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {classList.map(({ class_rs, cname_rs }, index) => (
          <Touchable
            key={class_rs}
            role="tab"
            aria-selected={index === selected}
            onLayout={strip.onChipLayout(index)}
            onPress={() => index !== selected && onSelectClass(class_rs)}
            style={styles.chip}
          >
            {index === selected && <View style={[styles.band, { backgroundImage: band }]} />}
            <Text style={[styles.name, index === selected && styles.selected]}>{cname_rs}</Text>
          </Touchable>
        ))}
      </ScrollView>
      <Touchable aria-label="全部分类" onPress={onClassOpen} style={styles.catalogue}>
        <Menu size={20} color={colors.title} />
      </Touchable>
    </View>
  );
}

/**
 * The band is positioned absolutely and drawn before the name, so it takes the width of its chip,
 * adds no height and lies behind the letters.
 */
const styles = StyleSheet.create({
  row: { height: CLASS_ROW_HEIGHT, paddingTop: 10, flexDirection: 'row' },
  chips: { gap: 20, paddingHorizontal: PD_14 },
  chip: { justifyContent: 'center' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 1,
    height: 7,
    borderRadius: 4,
    opacity: 0.7,
  },
  name: { fontSize: 14, color: colors.text },
  selected: { fontSize: 18, fontWeight: 'bold', color: colors.title },
  catalogue: { justifyContent: 'center', paddingLeft: 8, paddingRight: PD_14 },
});
