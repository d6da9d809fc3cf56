/*
 * Draws one case as a pressable card: a thumbnail with marks over it, the offer with its chips and
 * date, and one or two fact lines beneath. The height isn't left to the content but comes from
 * `caseHeight(data)`, so whatever adds or removes a line here has to agree with that function. A
 * press hands `id_news` to `onPress`.
 */
import { type ComponentRef, memo, type Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { ChipLine } from '#/cards/ChipLine';
import { CaseDate } from '#/cards/cases/CaseDate';
import type { CaseRecord } from '#/cards/records';
import { RankBadge } from '#/cards/schools/RankBadge';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { isSet } from '#/core/values/isSet';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { caseHeight, ROW_GAP } from '../heights';
import { cardStyles } from './cardStyles';

type Props = {
  /**
   * Goes on to the touchable together with `onLayout`, so that a parent can reach and measure the
   * card.
   */
  ref?: Ref<ComponentRef<typeof View>>;
  data: CaseRecord;
  /**
   * Should stay the same function between renders: `memo` compares props by identity, and a new
   * one redraws the card.
   */
  onPress: (id: Id) => void;
  onLayout?: () => void;
};

/**
 * Shared by the picture's box, the size asked of `optimizedImage` and the strip's width, which
 * keeps them in step.
 */
const THUMBNAIL = { width: 52, height: 70 };

/** An offer on the case square. */
export const SquareCaseCard = memo(function SquareCaseCard({ data, onPress, ...view }: Props) {
  const { avatar_news, logo_univ, qs_sort, exp } = data;
  // Governs both the badge and the margin of 44 beside it, so without a rank the two text lines
  // get the full width.
  const hasRank = isSet(qs_sort);
  // Empty values make no chip: a year, an empty category and a class give two.
  const chips = [data.year_aply, data.cname_cate, data.cname_clss].flatMap((text) => text || []);
  // Missing parts leave no stray slash: 'A', '' and '3.5' give 'A/3.5'. With all three missing the
  // text is empty but its line is still drawn, unlike that of `exp`.
  const background = [data.cuniv_news, data.cmajr_news, data.gpa].filter(Boolean).join('/');
  // `view` is spread first so that the card's own props win over it. A photo fills the thumbnail
  // and may be cropped, while the logo that stands in for it is shown whole. An empty address
  // becomes undefined, which means no source.
  return (
    <Touchable
      {...view}
      activeOpacity={0.7}
      onPress={() => onPress(data.id_news)}
      style={[cardStyles.card, { height: caseHeight(data), marginTop: ROW_GAP }]}
    >
      <PlainView style={cardStyles.row}>
        <PlainView style={THUMBNAIL}>
          <Picture
            source={
              optimizedImage(avatar_news || logo_univ, { ...THUMBNAIL, quality: 100 }) || undefined
            }
            contentFit={avatar_news ? 'cover' : 'contain'}
            style={styles.picture}
          />
          <PlainText style={styles.strip}>OFFER</PlainText>
          {Number(data.is_sevendays) === 1 && <PlainText style={styles.fresh}>7日新增</PlainText>}
        </PlainView>
        <PlainView style={cardStyles.block}>
          <PlainView style={hasRank && styles.besideRank}>
            <PlainText numberOfLines={1} style={styles.university}>
              {data.auniv_news}
            </PlainText>
            <PlainText numberOfLines={1} style={cardStyles.subtitle}>
              {data.majr_news}offer
            </PlainText>
          </PlainView>
          {hasRank && <RankBadge sort_name="qs" sort={qs_sort} />}
          <PlainView style={styles.labels}>
            <ChipLine texts={chips} style={cardStyles.wide} />
            <CaseDate text={data.time_news} />
          </PlainView>
        </PlainView>
      </PlainView>
      <Fact icon="gpa" text={background} />
      {exp ? <Fact icon="exp" text={exp} /> : null}
    </Touchable>
  );
});

/**
 * Takes 20 of the card's height, 15 plus a margin of 5, however long the text is, because it is
 * cut to one line.
 */
const Fact = ({ icon, text }: { icon: 'gpa' | 'exp'; text: string }) => (
  <PlainView style={styles.fact}>
    <SizedPicture source={`orv-app/univ-list/icon-case-${icon}.png`} width={11} />
    <PlainText numberOfLines={1} style={styles.factText}>
      {text}
    </PlainText>
  </PlainView>
);

/**
 * `strip` and `fresh` spread the shared mark first, so that sizes set after it win. The strip's
 * colour ends in an alpha of D9, about 85%, which lets the picture show through.
 */
const styles = StyleSheet.create({
  picture: { ...THUMBNAIL, borderRadius: 2, backgroundColor: colors.page },
  strip: {
    ...cardStyles.mark,
    position: 'absolute',
    bottom: 0,
    width: THUMBNAIL.width,
    fontSize: 9,
    lineHeight: 16,
    fontWeight: '700',
    letterSpacing: 1,
    backgroundColor: '#2372FFD9',
  },
  fresh: {
    ...cardStyles.mark,
    position: 'absolute',
    top: 4,
    left: -2,
    width: 39,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.accent,
  },
  besideRank: { marginRight: 44 },
  university: { fontSize: 16, lineHeight: 23, fontWeight: '500', color: colors.title },
  labels: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 20 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 15, marginTop: 5 },
  factText: { flex: 1, fontSize: 11, lineHeight: 15, color: colors.text },
});
