/*
 * Draws the block above the library's lists: a backdrop picture with a wave at its lower edge, and
 * over it a row of cards, one for each entry of `list`. The backdrop is positioned absolutely and
 * comes first, so it lies behind the cards and takes no room in their row. A card spells its year
 * in pictures, one for each character: 2025 asks for `2`, `0`, `2` and `5`, and a missing year
 * draws none. A tap hands the card's id to `goDetail`, and the caller decides where that leads.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { IS_IOS, PD_14, WIDTH } from '#/core/device/layout';
import { Picture } from '#/ui/pictures/Picture';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { NewestRankItem } from '../records';
import { TOP_HEIGHT } from './sizes';

/**
 * An absent `list` counts as empty, so the block keeps its height and shows the backdrop alone.
 */
type Props = { list?: readonly NewestRankItem[]; goDetail: (id: Id) => void };

/** The newest rankings. Only their cards take touches: beside them a finger moves the list below. */
export const RankTopComponent = ({ list = [], goDetail }: Props) => (
  <View style={styles.block}>
    <View style={styles.backdrop}>
      <SizedPicture source="orv-app/rankv2/rankv2LibraryBg.png" width={WIDTH} height={TOP_HEIGHT} />
      <SizedPicture
        source="orv-app/rankv2/waveBg.png"
        width={WIDTH}
        height={45}
        style={styles.wave}
      />
    </View>
    {list.map(({ id, year, name, title, rank_type, bgv3, npv3, newest }) => (
      <Touchable key={id} activeOpacity={0.8} onPress={() => goDetail(id)} style={styles.card}>
        <Picture source={bgv3 ?? undefined} contentFit="fill" style={StyleSheet.absoluteFill} />
        <View style={styles.year}>
          {[...String(year ?? '')].map((digit, place) => (
            <SizedPicture
              // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place
              key={place}
              alt={digit}
              source={`orv-app/rankv2/number/${digit}.png`}
              width={12}
              height={21}
            />
          ))}
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.kind}>
          {`${title ?? ''}${rank_type ?? ''}`.replace(/\s/g, '')}
        </Text>
        {Number(newest) === 1 && (
          <SizedPicture alt="最新" source={npv3} width={39} height={14} style={styles.badge} />
        )}
      </Touchable>
    ))}
  </View>
);

/**
 * `box-none` on the block and `none` on the backdrop are both needed: with either one gone, the
 * bare area would catch touches itself. The cards share the width equally through `flex: 1`.
 */
const styles = StyleSheet.create({
  block: {
    height: TOP_HEIGHT,
    paddingHorizontal: PD_14,
    paddingBottom: IS_IOS ? 20 : 10,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    pointerEvents: 'box-none',
  },
  backdrop: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  wave: { position: 'absolute', bottom: -6 },
  card: { flex: 1, height: 86, paddingLeft: 10, justifyContent: 'center' },
  year: { flexDirection: 'row' },
  name: { fontSize: 17, lineHeight: 24, fontWeight: '500', color: colors.white },
  kind: { fontSize: 12, lineHeight: 17, color: colors.white },
  badge: { position: 'absolute', top: 0, right: 0 },
});
