import { StyleSheet } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { rankTypeImage } from '#/filters/listFilterTables';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';

type Props = {
  /** The ranking's name. */
  sort_name?: string | null;
  /** The place in it. */
  sort?: number | string | null;
};

/** Lies over the top right corner of a card. */
export function RankBadge({ sort_name, sort }: Props) {
  return (
    <PlainView style={styles.badge}>
      <Picture source={rankTypeImage(sort_name)} style={StyleSheet.absoluteFill} />
      <PlainText numberOfLines={1} style={styles.place}>
        {sort}
      </PlainText>
    </PlainView>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: 0, width: 38, height: 40, alignItems: 'center' },
  // Below the ranking's name, which the picture holds.
  place: {
    marginTop: 13,
    fontSize: adaptW(12),
    lineHeight: 16,
    fontWeight: '600',
    color: '#D67F00',
  },
});
