/*
 * Offers the rankings and the bands of one of them, without a choice of regions. The regions come
 * from outside as `country` and matter while no ranking is chosen: they select the bands that are
 * drawn and the ranking that a tapped band belongs to. Taps update the state and the count, and
 * confirming adds a name.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW, WIDTH } from '#/core/device/layout';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { chipWidth } from '#/filters/frame/PanelKind';
import { PopBottom } from '#/filters/frame/PopBottom';
import { useTaps } from '#/filters/frame/useTaps';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { RankBands } from './RankBands';
import { confirm, start, tap } from './rank';
import { brandOf, defaultBrand, type RankChoice, type RankTap } from './rankChoice';

type Props = Counting & {
  rank_type?: string;
  rank_params?: string;
  /** The regions that the list is filtered by. */
  country?: number | string;
  onConfirm: (result: RankChoice & { name: string }) => void;
};

/** A ranking and its bands. */
export function SelectRankV2({ rank_type, rank_params, country, onConfirm, ...counting }: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  // `tap` needs the regions as a third argument, hence the wrapper. It must get the same `country`
  // as `defaultBrand` below, or a tapped band would be stored under another ranking than the one
  // shown.
  const [state, onTap] = useTaps(
    () => start({ rank_type, rank_params }),
    (before, what: RankTap | 'reset') => tap(before, what, country),
    queryCount,
  );
  return (
    <>
      <View style={styles.body}>
        <Text style={styles.title}>排名品牌</Text>
        <RankBands
          brand={brandOf(state.rank_type) ?? defaultBrand(country)}
          rank_params={state.rank_params}
          onTap={onTap}
          buttonWidth={adaptW(107)}
          chipWidth={chipWidth(WIDTH - 58, 4)}
        />
      </View>
      <PopBottom
        {...counted}
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(confirm(state))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, paddingVertical: 14, paddingHorizontal: 14 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
});
