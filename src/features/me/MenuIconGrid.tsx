/*
 * Lays menu entries out as tiles of picture, red dot and name, and leaves the meaning of a press
 * to the caller. Up to five entries share one row spread over the width; with more, the tiles take
 * a fixed share of the row and wrap.
 */
import { StyleSheet, View } from 'react-native';
import type { MeMenuEntry } from '#/api/records/app';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { RedDot } from '#/ui/RedDot';
import { shareOfRow } from '#/ui/shareOfRow';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = { icons: MeMenuEntry[]; onPress: (entry: MeMenuEntry) => void };

/**
 * Whole points, and at most 52 on wide screens. The same size goes into the picture's address and
 * its style, so the requested picture matches the drawn one.
 */
const SIDE = Math.min(52, Math.floor(adaptW(52)));
const ICON = { width: SIDE, height: SIDE };
/** More than these would lie over each other, so they go on in further rows. */
const FIT_IN_A_ROW = 5;

/**
 * Seven entries give a row of five and a row of two. The picture has its own key, so an entry
 * whose icon address changes gets a fresh image in place of the old one, while its tile stays
 * mounted.
 */
export const MenuIconGrid = ({ icons, onPress }: Props) => (
  <View style={[styles.row, icons.length > FIT_IN_A_ROW && styles.wrapped]}>
    {icons.map((entry) => (
      <Touchable
        key={entry.module_id}
        onPress={() => onPress(entry)}
        style={[styles.tile, icons.length > FIT_IN_A_ROW && styles.fifth]}
      >
        <View>
          <CacheImage
            key={entry.icon}
            source={{ uri: optimizedImage(entry.icon, ICON) }}
            style={ICON}
          />
          {isSet(entry.is_show_red) && <RedDot label="有新内容" style={styles.dot} />}
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {entry.name}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * The wrapped style comes after the row style and replaces its space-between: otherwise the two
 * tiles of a last row would be pushed to opposite edges instead of standing under the first ones.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { width: 60, flexShrink: 1, alignItems: 'center', gap: 6 },
  wrapped: { flexWrap: 'wrap', justifyContent: 'flex-start', rowGap: 14, marginHorizontal: -3 },
  fifth: { width: shareOfRow(FIT_IN_A_ROW) },
  dot: { top: 0, right: 0 },
  name: { fontSize: Math.min(12, adaptW(14)), lineHeight: 17, color: colors.title },
});
