/*
 * Shows two cards, side by side, that lead into the service page. Titles, pictures, routes and
 * click ids all sit in one constant table, and a pressed card passes its whole entry to `open`, so
 * the page can navigate and report without knowing which card it was.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, BaseStyle, WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Both routes lead to the same screen and differ by `tab`. A title serves as the React key and
 * also goes into the page's analytics, so titles must differ, and a new wording changes what is
 * reported.
 */
const ENTRIES = [
  {
    title: '留学服务',
    text: '研究生留学申请服务',
    icon: { uri: contentUrl('orv-app/find/liuxue_icon.png') },
    tint: '#E3EEFF',
    route: addressTo('serviceV2', { tab: 0 }),
    clickId: ClickTypes.Service,
  },
  {
    title: '背景提升',
    text: '海外名校导师一对一',
    icon: { uri: contentUrl('orv-app/find/beijing_icon.png') },
    tint: '#DFF5F2',
    route: addressTo('serviceV2', { tab: 1 }),
    clickId: ClickTypes.backgroundEnhancement,
  },
] as const;

/**
 * Taken from the table, so a new entry widens the type by itself.
 */
export type ServiceEntry = (typeof ENTRIES)[number];

/**
 * Used for the margins and again in the width of a card, so the two have to change together.
 */
const SIDE = adaptW(14);
const GAP = adaptW(9);

export function ServiceEntries({ open }: { open: (entry: ServiceEntry) => void }) {
  return (
    <View style={styles.block}>
      <Text style={[BaseStyle.f16, BaseStyle.w5, styles.head]}>更多探索</Text>
      <View style={styles.cards}>
        {ENTRIES.map((entry) => (
          <Touchable key={entry.title} onPress={() => open(entry)} style={styles.card}>
            <View style={[styles.square, { backgroundColor: entry.tint }]}>
              <CacheImage source={entry.icon} style={styles.icon} />
            </View>
            <View style={styles.texts}>
              <Text numberOfLines={1} style={[BaseStyle.f14, BaseStyle.w5, styles.title]}>
                {entry.title}
              </Text>
              <Text numberOfLines={1} style={[BaseStyle.f10, styles.text]}>
                {entry.text}
              </Text>
            </View>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Two cards, the gap and both margins fill the width exactly: with 375 and no scaling, (375 - 28 -
 * 9) / 2 gives 169 for each card.
 */
const styles = StyleSheet.create({
  block: { gap: adaptW(10), marginTop: adaptW(16), marginHorizontal: SIDE },
  head: { color: colors.title },
  cards: { flexDirection: 'row', gap: GAP },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: (WIDTH - 2 * SIDE - GAP) / 2,
    padding: 10,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  square: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.m,
  },
  icon: { width: 22, height: 22 },
  texts: { flex: 1 },
  title: { color: colors.title },
  text: { color: colors.faint },
});
