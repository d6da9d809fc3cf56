/*
 * Joins two sources into one scrolling list: the rows in own, and the paged rows of similar, which
 * can grow as the end is reached. A row's index against own.length decides which card it gets,
 * which handler a press runs and where the heading goes. The paging state of similar also feeds
 * the footer and decides whether reaching the end asks for more. With similar at null only own
 * rows are drawn, or a picture with a short text if there are none.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactElement, useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { SubstituteNotice } from '#/cards/detail/SubstituteNotice';
import { MajorItemB } from '#/cards/programmes/MajorItemB';
import { MajorItemV2B } from '#/cards/programmes/MajorItemV2B';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT, PD_14 } from '#/core/device/layout';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { ListFoot } from '#/ui/lists/ListFoot';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { openProgramme } from '../openProgramme';

type Props = {
  /**
   * Their number marks the border in the joined list: with 3 own rows, index 3 is the first
   * similar one.
   */
  own: readonly MajorListRow[];
  /** Only while classes are chosen. */
  similar: PagedRows<MajorListRow> | null;
  /**
   * Goes along with each press; a new value here renews both press handlers.
   */
  postAnalyticsData: PostRecord;
  /** Stands above the rows. */
  children?: ReactElement;
};

/** The university's own programmes, and after them similar ones of others. */
export function SchoolMajorListBody({ own, similar, postAnalyticsData, children }: Props) {
  // The handler stays the same between draws until postAnalyticsData changes. Own and similar rows
  // are told apart in the records by their click type alone.
  const openOwn = useCallback(
    (id: Id) => openProgramme(id, ClickTypes.MajorDetail, postAnalyticsData),
    [postAnalyticsData],
  );
  const openSimilar = useCallback(
    (id: Id) => openProgramme(id, ClickTypes.MoreSimilarMajor, postAnalyticsData),
    [postAnalyticsData],
  );

  // Rows are taken only from a successful state; null, loading and failure all count as no similar
  // rows, so the own ones stay on show.
  const others = similar?.status === 'success' ? similar.items : [];
  // Either sign is enough, the status or the flag. Boolean turns the undefined that comes from a
  // null similar into false.
  const hasFailed = similar?.status === 'error' || Boolean(similar?.hasFailed);
  const rows = [...own, ...others];
  // Made from the joined rows and looked up by index below, so the keys must keep the order and
  // length of rows.
  const keys = uniqueKeys(rows.map(({ id }) => id));
  const more = () => void similar?.more();

  // Drawn together with the first similar row, so it never stands without one. After own rows it
  // is the divider; with own empty, index 0 is already a similar row and gets the notice instead.
  const heading =
    own.length > 0 ? (
      <Divider />
    ) : (
      <SubstituteNotice text="本校暂无符合的专业，为您推荐其他学校符合的专业" />
    );

  // After a failure the end of the list asks for nothing more, so scrolling can't repeat a failing
  // request, while the footer still gets more for another try. The empty text is left out whenever
  // similar is there, as its rows may still be on their way; the footer is drawn in that case too.
  return (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => keys[index] ?? ''}
      renderItem={({ item, index }) =>
        index < own.length ? (
          <MajorItemB data={item} onPress={openOwn} style={index === 0 && styles.first} />
        ) : (
          <>
            {index === own.length && heading}
            <MajorItemV2B data={item} type="majorlist" onPress={openSimilar} />
          </>
        )
      }
      ListHeaderComponent={children}
      ListEmptyComponent={similar ? undefined : <NoProgrammes />}
      ListFooterComponent={
        <ListFoot list={{ items: others, end: Boolean(similar?.end), hasFailed, more }} />
      }
      onEndReached={hasFailed ? undefined : more}
      onEndReachedThreshold={0.1}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Both ends have the same colour and differ only in opacity, so the line fades without a change of
 * hue. The second line swaps start and end, which makes both lines strongest beside the words.
 */
const FADE = ['#C5CAD300', '#C5CAD3'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const Divider = () => (
  <View style={styles.divider}>
    <LinearGradient colors={FADE} start={LEFT} end={RIGHT} style={styles.line} />
    <Text style={styles.words}>更多类似专业推荐</Text>
    <LinearGradient colors={FADE} start={RIGHT} end={LEFT} style={styles.line} />
  </View>
);

/**
 * Stands in the list itself, so it takes half of HEIGHT to centre its content instead of filling a
 * parent.
 */
const NoProgrammes = () => (
  <View style={styles.empty}>
    <Image
      source={contentUrl('mobile/new-logo/new2/empty_major_new.png')}
      contentFit="contain"
      style={styles.picture}
    />
    <Text style={styles.words}>暂无相关专业</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: PD_14, paddingTop: 2, paddingBottom: 10 },
  first: { marginTop: 0 },
  divider: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginTop: 20,
    marginBottom: 6,
  },
  line: { width: 48, height: 1 },
  words: { fontSize: 13, lineHeight: 18, color: colors.faint },
  empty: { height: HEIGHT / 2, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 200, height: 128 },
});
