/*
 * Shows a case's collections as a row of cards that snaps sideways. Each card has a coloured bar,
 * up to three cases and a button for the rest. The list gives each card a tint number, which picks
 * its two colours. The bar and the button both lead to the collection through openCollection,
 * while a case goes straight to its page through `go`, which also records the tap.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { ChevronRight } from '#/ui/icons';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { CollectionTag } from './CaseDetail';
import { openCollection } from './openCollection';
import type { SectionProps } from './SectionProps';

/**
 * The strip snaps every 272 + 12 = 284, so cards start at 0, 284, 568 and so on. The same GAP sets
 * the space between the cards; if the two differed, each card would stop a little further off.
 */
const CARD_WIDTH = 272;
const GAP = 12;
/**
 * BODIES and BARS are pairs by position: entry 2 of one belongs with entry 2 of the other. The
 * tint is taken modulo the length of BARS, so a colour added to one list needs its partner in the
 * other.
 */
const BODIES = ['#F7F9FD', '#F7FCFD', '#F7F7FD', '#FDFBF7', '#FDF7FC', '#FDF7F8'];
const BARS = ['#85A2E0', '#8ED6C6', '#AB85E0', '#D2BD7C', '#D27CA8', '#D2967C'];
/**
 * The part common to the taps on single cases. Each tap spreads it and adds the case's id as
 * related_id.
 */
const CLICK = { button_id: ClickTypes.CaseDetail, module_name: '相关合集' };

/**
 * The key falls back to tag_id when a collection's id is missing, 0 or ''. Tints repeat after six
 * cards: index 5 takes the last pair and index 6 the first again.
 */
export const RelatedCollections = ({ detail, go }: SectionProps) => (
  <SectionBox title="相关合集">
    <SnapStrip
      interval={CARD_WIDTH + GAP}
      disableIntervalMomentum
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {detail.tags_news?.map((collection, index) => (
        <CaseCollectionCard
          key={collection.id || collection.tag_id}
          collection={collection}
          tint={index % BARS.length}
          go={go}
        />
      ))}
    </SnapStrip>
  </SectionBox>
);

type Props = { collection: CollectionTag; tint: number; go: SectionProps['go'] };

/**
 * A missing `num` is shown as 0, and a missing `news` leaves the middle empty. That middle has
 * flex 1, so the button stays at the bottom of the card even with fewer than three cases.
 */
function CaseCollectionCard({ collection, tint, go }: Props) {
  const open = () => openCollection(collection, go);
  return (
    <View style={[styles.card, { backgroundColor: BODIES[tint] }]}>
      <Touchable onPress={open} style={[styles.bar, { backgroundColor: BARS[tint] }]}>
        <Text numberOfLines={1} style={styles.name}>
          {collection.tag_name}
        </Text>
        <ChevronRight size={16} color={colors.white} />
        <Text style={styles.count}>{`${collection.num ?? 0}个案例`}</Text>
      </Touchable>
      <View style={styles.cases}>
        {collection.news?.slice(0, 3).map(({ id_news, univ_logo, title_news }, index) => (
          <Touchable
            key={id_news}
            onPress={() =>
              go(addressTo('case', { id: id_news }), { ...CLICK, related_id: id_news })
            }
            style={[styles.case, index > 0 && styles.separated]}
          >
            <SizedPicture source={univ_logo} width={48} contentFit="contain" />
            <Text numberOfLines={2} style={styles.title}>
              {title_news}
            </Text>
          </Touchable>
        ))}
      </View>
      <Touchable onPress={open} style={styles.all}>
        <Text style={styles.allLabel}>查看全部</Text>
      </Touchable>
    </View>
  );
}

/**
 * The strip's negative margin widens it by PD_14 on both sides, and the content's padding puts the
 * first card back in its place, so cards can scroll through the margin. The card's height is fixed
 * to suit three cases: 43 for the bar, 3 × 76 = 228 for the cases and 46 for the button with its
 * margin make 317 of 322. A taller row or a fourth case would need a higher card.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -PD_14 },
  cards: { gap: GAP, paddingHorizontal: PD_14 },
  card: { width: CARD_WIDTH, height: 322, borderRadius: radii.m, overflow: 'hidden' },
  bar: { flexDirection: 'row', alignItems: 'center', height: 43, paddingHorizontal: 12 },
  name: { maxWidth: 160, fontSize: 15, fontWeight: '600', color: colors.white },
  count: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.white },
  cases: { flex: 1, paddingHorizontal: 12 },
  case: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 76 },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  title: { flex: 1, fontSize: 13, lineHeight: 19, color: colors.title },
  all: {
    margin: 12,
    marginTop: 0,
    paddingVertical: 8,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  allLabel: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: colors.text },
});
