/*
 * Draws one favourite as a card: a thumbnail, a title and, depending on its type, further lines.
 * CollectionItem looks the type up in LOOKS, which names the component for the last line and says
 * whether the title is a headline. That component gets the item's fields as its props, so each
 * line picks out what it needs. The same field can mean different things: `field_num` is a rank in
 * one line and a number of cases in another.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { beijingDay } from '#/cards/articles/beijingDay';
import { texts } from '#/cards/texts';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { isSet } from '#/core/values/isSet';
import { CollectionType } from '#/ui/detail/CollectionType';
import { Eye, GraduationCap, MapPin, Tag } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors, radii } from '#/ui/theme';
import { RISE } from '../cards/cardStyles';
import { MarkedText } from '../MarkedText';
import type { CollectItem } from './CollectItem';

/**
 * Used for the frame and the picture alike, and its height also goes into the request for a
 * reduced logo.
 */
const THUMBNAIL = { width: 72, height: 72 };
const NO_LOGO = contentUrl('orv-app/follow/favourite.png');

const Figure = ({ text }: { text: string }) => (
  <PlainText style={[texts.note, styles.figure]}>{text}</PlainText>
);

/**
 * Boolean turns an empty or absent name into false, which draws nothing.
 */
const Area = ({ area_name }: CollectItem) =>
  Boolean(area_name) && <MarkedText icon={MapPin} text={area_name} />;

/**
 * A school or major without a rank still keeps its line, with '/' in place of the number.
 */
const RankLine = (item: CollectItem) => (
  <>
    <Figure text={`QS排名： ${isSet(item.field_num) ? item.field_num : '/'}`} />
    <Area {...item} />
  </>
);

/**
 * Unlike the rank line, an absent count leaves just the label.
 */
const ReportLine = (item: CollectItem) => (
  <>
    <Figure text={`案例总数： ${item.field_num ?? ''}`} />
    <Area {...item} />
  </>
);

/**
 * Empty parts are dropped before joining, so no stray comma appears: 'A', '' and 'B' give 'A，B'.
 */
const CaseLine = ({ agency_name, classify, description }: CollectItem) => (
  <PlainText numberOfLines={1} style={[texts.note, styles.wide]}>
    {[agency_name, classify, description].filter(Boolean).join('，')}
  </PlainText>
);

/**
 * The day is worked out only if there is a date, so beijingDay isn't called with an empty one.
 */
const ArticleLine = ({ field_num, field_date }: CollectItem) => (
  <>
    <MarkedText icon={Eye} text={field_num} />
    {field_date ? <PlainText style={texts.note}>{beijingDay(field_date)}</PlainText> : null}
  </>
);

/**
 * Just the part before the first space is shown: '2030-05-01 23:59' becomes '2030-05-01截止'. A date
 * without a space is shown whole.
 */
const CompetitionLine = ({ classify, other_classify, field_date }: CollectItem) => (
  <>
    <PlainView style={[styles.line, styles.marks]}>
      {Boolean(classify) && <MarkedText icon={Tag} text={classify} />}
      <MarkedText icon={GraduationCap} text={other_classify} />
    </PlainView>
    {field_date ? <PlainText style={texts.note}>{field_date.split(' ')[0]}截止</PlainText> : null}
  </>
);

/**
 * Both parts are optional. Without `Line` there is no last row; without `hasHeadline` the title
 * keeps to one line and the institution follows it.
 */
type Look = { Line?: (item: CollectItem) => ReactNode; hasHeadline?: true };

/** A headline takes two lines; a name takes one, and has its institution under it. */
const LOOKS: Record<number, Look> = {
  [CollectionType.海外院校]: { Line: RankLine },
  [CollectionType.专业]: { Line: RankLine },
  [CollectionType.案例]: { Line: CaseLine, hasHeadline: true },
  [CollectionType.实习]: { Line: Area },
  [CollectionType.文章]: { Line: ArticleLine, hasHeadline: true },
  [CollectionType.竞赛库]: { Line: CompetitionLine },
  [CollectionType.录取数据]: { Line: ReportLine },
};

/** In the first tab, which mixes all types, it says what it is. */
export function CollectionItem({ item, activeIndex }: { item: CollectItem; activeIndex: number }) {
  // A type that LOOKS doesn't have is drawn as a two-line headline alone, with neither institution
  // nor last line.
  const { Line, hasHeadline }: Look = LOOKS[item.type] ?? { hasHeadline: true };
  // `||` lets an empty address fall back to the standard picture too, which `??` would not. The
  // address is also the picture's key, so a changed logo mounts a new picture.
  const uri = optimizedImage(item.logo, { height: THUMBNAIL.height }) || NO_LOGO;
  return (
    <PlainView style={styles.card}>
      <PlainView style={styles.thumbnail}>
        <CacheImage key={uri} source={{ uri }} style={THUMBNAIL} resizeMode="cover" />
        {activeIndex === 0 && Boolean(item.type_name) && (
          <PlainText style={styles.tag}>{item.type_name}</PlainText>
        )}
      </PlainView>
      <PlainView style={styles.words}>
        <PlainText numberOfLines={hasHeadline ? 2 : 1} style={texts.title}>
          {item.title}
        </PlainText>
        {!hasHeadline && (
          <PlainText numberOfLines={1} style={texts.body}>
            {item.agency_name}
          </PlainText>
        )}
        {Line && (
          <PlainView style={styles.line}>
            <Line {...item} />
          </PlainView>
        )}
      </PlainView>
    </PlainView>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  thumbnail: {
    ...THUMBNAIL,
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  tag: {
    position: 'absolute',
    paddingHorizontal: 4,
    borderBottomRightRadius: radii.s,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: RISE,
  },
  words: { flex: 1, justifyContent: 'space-between', paddingVertical: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 10 },
  marks: { flex: 1, justifyContent: 'flex-start' },
  wide: { flex: 1 },
  figure: { color: colors.brand },
});
