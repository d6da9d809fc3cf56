/*
 * Lays an article's covers side by side as equal squares, sized so that three of them and two gaps
 * span the inside of a card.
 */
import { StyleSheet, View } from 'react-native';
import type { FeedArticle } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { radii } from '#/ui/theme';
import { CARD_INSIDE } from './cardFrame';

const GAP = 10;
/**
 * With an inside of 320 this is (320 - 20) / 3 = 100. A fourth picture would start at 330, outside
 * the row.
 */
const SIDE = (CARD_INSIDE - 2 * GAP) / 3;
const PICTURE = { width: SIDE, height: SIDE };

/** Three pictures fill the card; what a server sends beyond them is cut. */
export function MultipleImageCard({ info }: { info: FeedArticle }) {
  // Without covers the row stays empty and has no height.
  const covers = info.covers ?? [];
  const keys = uniqueKeys(covers);
  return (
    <View style={styles.row}>
      {covers.map((cover, place) => (
        <CacheImage
          key={keys[place]}
          source={{ uri: optimizedImage(cover, PICTURE) }}
          style={styles.picture}
          resizeMode="cover"
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, overflow: 'hidden' },
  picture: { ...PICTURE, borderRadius: radii.s },
});
