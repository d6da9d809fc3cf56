/*
 * Loads the hot search lists once on mounting and shows them as cards in a strip that scrolls
 * sideways. The answer is kept as it came; hotCards turns it into cards during render, together
 * with the hot word from the store. A tap passes the item upwards along with whether it came from
 * the main list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_14 } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { type HotItem, type HotLists, hotCards, MAIN_LIST } from './hotCards';

/**
 * isMain follows the card's id and not its place in the strip. If the main list is empty, the
 * first card shown has id 1 or higher and its items still count as regional.
 */
type Props = { onPress: (item: HotItem, isMain: boolean) => void };

/** What others search for, list beside list. */
export const HotListCards = observer(function HotListCards({ onPress }: Props) {
  // Read during render, where observer can track it; the hot word is then merged without loading
  // the lists again.
  const { newUserCreativeConfig } = useAppStore();
  // Null until an answer with code 0 arrives. Any other code leaves it null, and the strip stays
  // away.
  const [lists, setLists] = useState<HotLists | null>(null);
  useEffect(() => {
    // A good answer without data becomes an empty object, from which hotCards makes no cards.
    void api.getRankList<HotLists>().then(({ code, data }) => code === 0 && setLists(data ?? {}));
  }, []);
  if (!lists) return null;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {hotCards(lists, newUserCreativeConfig).map(({ id, title, items }) => {
        // Names can repeat within a list, as hotCards removes just those equal to the hot word,
        // while React needs distinct keys among siblings. The keys are matched to the items by
        // index, so both must keep the same order.
        const keys = uniqueKeys(items.map(({ name }) => name));
        return (
          <View key={id} style={styles.card}>
            <LinearGradient colors={['#E3EDFF', colors.white]} style={styles.glow} />
            <View style={styles.circle} />
            <Text style={styles.title}>{title}</Text>
            {items.map((item, index) => (
              <Touchable
                key={keys[index]}
                onPress={() => onPress(item, id === MAIN_LIST)}
                style={styles.row}
              >
                <Place place={index + 1} />
                <Text numberOfLines={1} style={styles.name}>
                  {item.name}
                </Text>
              </Touchable>
            ))}
          </View>
        );
      })}
    </ScrollView>
  );
});

/**
 * Places 1 to 3 are pictures, those from 4 on are numbers. Both styles are 18 wide, so that the
 * names line up.
 */
const Place = ({ place }: { place: number }) =>
  place <= 3 ? (
    <CacheImage
      key={place}
      source={{ uri: contentUrl(`orv-app/search/hot-${place}.png`) }}
      style={styles.badge}
    />
  ) : (
    <Text style={styles.place}>{place}</Text>
  );

/**
 * The card clips its content, because the glow would cover its rounded corners and the circle
 * starts outside its top left edge.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  cards: { gap: 12, padding: PD_14, paddingTop: 10 },
  card: {
    width: 207,
    paddingBottom: 8,
    borderWidth: 1,
    borderColor: colors.brandSoft,
    borderRadius: radii.m,
    overflow: 'hidden',
  },
  glow: { position: 'absolute', left: 0, right: 0, height: 110 },
  circle: {
    position: 'absolute',
    top: -18,
    left: -14,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: '#2372FF1A',
  },
  title: {
    margin: 12,
    marginBottom: 6,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: colors.title,
  },
  row: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  badge: { width: 18, height: 19 },
  place: { width: 18, fontSize: 13, lineHeight: 19, textAlign: 'center', color: colors.faint },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
});
