import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientOver } from '../GradientOver';
import { ChevronRight } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import type { MediaType } from './HandleVideoData';

type Props = {
  types: readonly MediaType[];
  chosen: number;
  onChoose: (index: number) => void;
  /** With it the bar ends in 相册. */
  onAlbum?: () => void;
};

/** More chips than this scroll. */
const MOST = 3;
const CHIPS_WIDTH = 160;
const CHOSEN_LEFT = 40;
/** Opaque at its edge, so that a chip that goes on there has vanished where 相册 begins. */
const FADE = [colors.title, `${colors.title}00`] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** The kinds of pictures at the top of a detail page. */
export function TypeCardHeader({ types, chosen, onChoose, onAlbum }: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const lefts = useRef<number[]>([]);
  useEffect(() => {
    const x = Math.max(0, (lefts.current[chosen] ?? 0) - CHOSEN_LEFT);
    strip.current?.scrollTo({ x, animated: true });
  }, [chosen]);

  if (types.length === 0 && !onAlbum) return null;
  const scrolls = types.length > MOST;
  const fades = scrolls && onAlbum !== undefined;
  const chips = types.map(({ type, type_text }, index) => (
    <Touchable
      key={type}
      aria-selected={index === chosen}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={() => onChoose(index)}
      onLayout={({ nativeEvent }) => {
        lefts.current[index] = nativeEvent.layout.x;
      }}
      style={[styles.chip, index === chosen && styles.chosen]}
    >
      <Text style={[styles.label, index === chosen && styles.chosenLabel]}>{type_text}</Text>
    </Touchable>
  ));

  return (
    <View style={[styles.bar, scrolls && { width: onAlbum ? 210 : 200 }]}>
      {scrolls ? (
        <View style={styles.chips}>
          <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false}>
            {chips}
          </ScrollView>
          {fades && chosen > 0 && (
            <GradientOver colors={FADE} start={LEFT} end={RIGHT} style={styles.fade} />
          )}
          {fades && chosen < types.length - 1 && (
            <GradientOver
              colors={FADE}
              start={RIGHT}
              end={LEFT}
              style={[styles.fade, styles.end]}
            />
          )}
        </View>
      ) : (
        chips
      )}
      {onAlbum && (
        <Touchable hitSlop={10} onPress={() => onAlbum()} style={styles.album}>
          {types.length > 0 && <View style={styles.rule} />}
          <Text style={[styles.label, styles.albumLabel]}>相册</Text>
          <ChevronRight size={12} color={colors.white} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 22,
    borderRadius: radii.pill,
    overflow: 'hidden',
    backgroundColor: `${colors.title}D9`,
  },
  chips: { flex: 1 },
  chip: { justifyContent: 'center', paddingHorizontal: 10, borderRadius: radii.pill },
  chosen: { backgroundColor: colors.white },
  label: { fontSize: 12, lineHeight: 22, color: colors.white },
  chosenLabel: { color: colors.title },
  fade: { position: 'absolute', width: CHIPS_WIDTH * 0.15, height: 22 },
  end: { right: 0 },
  album: { flexDirection: 'row', alignItems: 'center', width: 50 },
  albumLabel: { marginLeft: 7 },
  rule: { width: StyleSheet.hairlineWidth, height: 10, backgroundColor: '#FFFFFFAA' },
});
