/*
 * Draws one large article on the left and a ranked list on the right, both read from the home
 * store. The cover and the ranked rows pass their id to one shared function, which records the tap
 * and hands the article's address to the login of onePassStore. An empty touch area over the
 * ranking's heading does the same for the page with all the news. Until the server has answered,
 * entries without an id are drawn in the same frames, so they take taps but lead nowhere.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { FeaturedNews, RankedNews } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { recordTap } from '../recordTap';
import { CONTENT_WIDTH } from './contentWidth';

/**
 * Goes into the record of both kinds of tap. The label read aloud for the list is written out
 * separately below.
 */
const MODULE = '留学快讯';
const GAP = adaptW(12);
/**
 * Two fifths of what is left beside the gap. With a content width of 352 and a gap of 12 that is
 * 0.4 * 340 = 136, and the ranking's flex takes the other 204. The same object sizes the frame and
 * the requested image, so the two can't drift apart.
 */
const COVER = { width: 0.4 * (CONTENT_WIDTH - GAP), height: adaptW(170) };

/** An article of the day, and beside it those that most students read. */
export const StudyAbroadNews = observer(function StudyAbroadNews() {
  const { leftside_article, rightside_article } = useHomeStore();
  const openArticle = usePressGuard(
    (id?: Id | null) => {
      // What stands in until the server has answered has no page.
      if (!id) return;
      // Recorded before the login starts and without waiting for its result, so a login that is
      // given up still leaves a record of the tap.
      recordTap(MODULE, ClickTypes.ArticleDetail, id);
      void stores.onePassStore.login(addressTo('article', { id }));
    },
    600,
    'run',
  );
  const openAll = usePressGuard(
    () => {
      // No id here, as the tap concerns the whole list.
      recordTap(MODULE, ClickTypes.StudyAbroadMore);
      void stores.onePassStore.login('studyabroadnews');
    },
    600,
    'run',
  );

  // Order decides what lies on top. The strip starts 10.5 above the cover and is 16 high, so its
  // lower 5.5 disappear behind the cover, which is drawn after it. The touch area for all news
  // comes last and fits into the ranking's top padding (40 of 45), so it covers no row. Rows
  // without an id take their index as key, and a fourth row would get the first rank picture
  // again.
  return (
    <View style={styles.row}>
      <View>
        <Picture source={STRIP} contentFit="contain" style={styles.strip} />
        <Featured article={leftside_article} onPress={openArticle} />
      </View>
      <View style={styles.ranking}>
        <Picture source={RANKING} contentFit="fill" style={StyleSheet.absoluteFill} />
        <View style={styles.list}>
          {rightside_article.map((article, index) => (
            <Ranked
              key={article.id ?? index}
              article={article}
              rank={RANKS[index % RANKS.length]}
              onPress={openArticle}
            />
          ))}
        </View>
        <Touchable aria-label="更多留学快讯" style={styles.more} onPress={() => openAll()} />
      </View>
    </View>
  );
});

/**
 * The id may be missing: rows call this either way, and openArticle does the sorting out.
 */
type Open = (id?: Id | null) => void;

function Featured({ article, onPress }: { article: FeaturedNews | null; onPress: Open }) {
  // A null article becomes an empty object, which leaves the frame, its ground and the fixed
  // pictures standing. Boolean() matters in the conditions below: an empty string or a 0 would
  // otherwise be handed to React Native as bare text outside a Text.
  const { id, cover, day, month, title } = article ?? {};
  return (
    <Touchable activeOpacity={0.8} style={styles.cover} onPress={() => onPress(id)}>
      {Boolean(cover) && (
        <Picture source={optimizedImage(cover, COVER)} style={StyleSheet.absoluteFill} />
      )}
      <Picture source={HOT} style={styles.hot} />
      {Boolean(day) && (
        <View style={styles.date}>
          <Text style={styles.day}>{day}</Text>
          <Text style={styles.month}>{`${month}.`}</Text>
        </View>
      )}
      <View style={styles.titleBox}>
        <Picture source={CORNER} style={styles.corner} />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </View>
      <Picture source={ARROW} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * `rank` is the address of a picture, not a number.
 */
type RankedProps = { article: RankedNews; rank?: string; onPress: Open };

function Ranked({ article, rank, onPress }: RankedProps) {
  // Without an id the row shows its title alone, since there is no count to tell yet. A count of
  // 9999 appears as it is, while from 10000 on the ready-made reading_format takes over. Number()
  // lets both 1 and '1' mark an article as new.
  const { id, title, reading, reading_format, check_new } = article;
  return (
    <Touchable activeOpacity={0.6} style={styles.article} onPress={() => onPress(id)}>
      <Picture source={rank} style={styles.rank} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.articleTitle}>
          {title}
        </Text>
        {Boolean(id) && (
          <View style={styles.facts}>
            <Picture source={FLAME} style={styles.flame} />
            <Text style={styles.reading}>{reading < 10_000 ? reading : reading_format}</Text>
            {Number(check_new) === 1 && (
              <>
                <View style={styles.line} />
                <Picture source={NEW} alt="上新" style={styles.new} />
              </>
            )}
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Has to stand above the constants that call it while the module loads. The components further up
 * may use those constants, as they render only later. map() also passes an index, which this
 * function ignores.
 */
const picture = (name: string) => contentUrl(`orv-app/studyabroadnews/${name}.png`);
const HOT = picture('redian');
const CORNER = picture('sanjiao');
const ARROW = picture('jiantou');
const STRIP = picture('subtract');
const RANKING = picture('watchingbg_2');
const RANKS = ['one', 'two', 'three'].map(picture);
const FLAME = picture('fire');
const NEW = picture('shangxin_2');

/**
 * White at 0xCC of 0xFF, thus 80 percent: a fifth of the cover shines through behind the date and
 * the title.
 */
const GLASS = '#FFFFFFCC';

/**
 * The row aligns both halves at the bottom. The ranking's least height, 180.5, is the cover's 170
 * plus the 10.5 by which the strip sticks out, so their tops meet as well. Three rows then share
 * 180.5 - 45 = 135.5, about 45 each, which is above their minimum of 38.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: GAP, marginTop: adaptW(20) },
  strip: {
    position: 'absolute',
    right: 0,
    top: -adaptW(10.5),
    width: adaptW(80),
    height: adaptW(16),
  },
  cover: {
    ...COVER,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  hot: { width: adaptW(42), height: adaptW(52) },
  date: {
    position: 'absolute',
    top: 8,
    right: 8,
    minWidth: adaptW(38),
    paddingHorizontal: 5,
    paddingVertical: 3,
    alignItems: 'center',
    borderRadius: 6,
    backgroundColor: GLASS,
  },
  day: {
    fontSize: adaptW(20),
    lineHeight: adaptW(23),
    fontWeight: 'bold',
    color: colors.title,
  },
  month: { fontSize: adaptW(10), lineHeight: adaptW(13), color: colors.text },
  titleBox: {
    position: 'absolute',
    top: adaptW(82),
    left: 8,
    right: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    backgroundColor: GLASS,
  },
  corner: { position: 'absolute', left: 0, top: 0, width: 6, height: 6 },
  title: {
    fontSize: adaptW(12),
    lineHeight: adaptW(17),
    fontWeight: '600',
    color: colors.title,
  },
  arrow: { position: 'absolute', right: 8, bottom: 8, width: adaptW(30), height: adaptW(20) },
  ranking: { flex: 1, minHeight: adaptW(180.5), paddingTop: adaptW(45) },
  more: { position: 'absolute', top: 0, right: 0, width: adaptW(100), height: adaptW(40) },
  list: { flex: 1, paddingHorizontal: 10 },
  article: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: adaptW(38),
  },
  rank: { width: adaptW(12), height: adaptW(20) },
  texts: { flex: 1 },
  articleTitle: {
    fontSize: adaptW(13),
    lineHeight: adaptW(18),
    fontWeight: '500',
    color: colors.title,
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 3, height: adaptW(17) },
  flame: { width: 11, height: 11 },
  reading: { fontSize: adaptW(11), color: colors.faint },
  line: { width: 1, height: 9, marginHorizontal: 3, backgroundColor: colors.line },
  new: { width: adaptW(31), height: adaptW(17) },
});
