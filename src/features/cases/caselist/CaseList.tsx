/*
 * Shows a collection of cases: a heading with cover, name and figures above a paged list. The
 * collection's record and its cases are requested separately by the same id, and the record
 * decides what is drawn: until it succeeds, the page shows only a header and the loading status.
 * After that the heading scrolls with the list, while the header lies on top and follows the
 * scroll position through a shared value.
 */
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { CaseRecord } from '#/cards/records';
import { HEIGHT_HEADER, PD_20, WIDTH } from '#/core/device/layout';
import { withoutNulls } from '#/core/values/withoutNulls';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { useCollectionVisit } from '../useCollectionVisit';
import { CaseListRow } from './CaseListRow';

/**
 * Merges this screen's parameters into the shared route types. The id is optional, so the
 * component has to cope without one.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    caselist: { id?: string };
  }
}

type Collection = {
  name?: string | null;
  /** The cover, and the icon of a share. */
  big_pic?: string | null;
  /**
   * Goes into the header's share option as `shareIcon`; the heading draws `big_pic`.
   */
  small_pic?: string | null;
  case_count?: number | null;
  read_num?: number | null;
};

/** Cases that the editors have put together. */
export function CaseList({ route }: ScreenProps<'caselist'>) {
  const id = String(route.params.id ?? '');
  const open = useCollectionVisit(PageNames.CaseSquareList, id);
  const record = useAnswer(id, api.csCaseDetail<Collection>);
  // A missing id has become an empty text above, and is passed to the list as null.
  const list = usePagedList<CaseRecord>(id || null, (page) => api.csCaseList(id, page), {
    quiet: true,
  });
  // Written by the scroll handler and handed to the header. A shared value changes without
  // rendering the list again.
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const pageInfo = { page: PageNames.CaseSquareList, f_related_id: id };

  // This return must stay below the hooks, since they have to run in the same order on every
  // render.
  if (record.status !== 'success') {
    const refresh = () => {
      record.reload();
      // The list is asked again only if it failed too; cases that have already arrived are kept.
      if (list.status === 'error') void list.reload();
    };
    return (
      <Page header={<HeaderV2 pageInfo={pageInfo} />} status={record.status} onRefresh={refresh} />
    );
  }

  // Defaults in a destructuring replace undefined but not null, so nulls have to be removed first,
  // or a null name would end up in the share texts.
  const { name = '', big_pic, small_pic, case_count = 0, read_num = 0 } = withoutNulls(record.data);
  // The cover comes first and is positioned absolutely, so the name and figures are drawn over it.
  // Without a cover the brand colour remains as the background.
  const heading = (
    <View style={styles.heading}>
      {big_pic ? <AutoImage source={{ uri: big_pic }} width={WIDTH} style={styles.cover} /> : null}
      <Text style={styles.name}>{name}</Text>
      <View style={styles.figures}>
        <Figure value={case_count} unit="个案例" />
        <Figure value={read_num} unit="次浏览" />
      </View>
      <View style={styles.rim} />
    </View>
  );
  return (
    <View style={styles.page}>
      <PagedList
        list={list}
        keyOf={({ id_news }) => id_news}
        renderItem={({ item }) => <CaseListRow data={item} onPress={open} />}
        ListHeaderComponent={heading}
        empty={null}
        failureTop={60}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <BottomSafeSpacer />
      <HeaderV2
        title={name}
        scrollY={scrollY}
        style={styles.header}
        pageInfo={pageInfo}
        shareOption={{
          shareTitle: `Orvane留学-${name}案例合集`,
          shareText: `${name}喜欢录取什么样的学生？Orvane留学-${name}案例合集告诉你答案！`,
          shareIcon: small_pic,
          shareLink: `${ShareUrlPrefix()}/caselist/${id}`,
        }}
      />
    </View>
  );
}

/**
 * The inner text sets its own size and weight, yet stays on one line with its unit.
 */
const Figure = ({ value, unit }: { value: number; unit: string }) => (
  <Text style={styles.unit}>
    <Text style={styles.value}>{value}</Text> {unit}
  </Text>
);

/**
 * The header is out of the layout flow, so the heading's top padding has to make room for it. The
 * rim paints a white strip with rounded upper corners at the heading's foot, which makes the list
 * look like a sheet laid over the cover.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { position: 'absolute', top: 0 },
  heading: {
    paddingTop: HEIGHT_HEADER + 20,
    overflow: 'hidden',
    backgroundColor: colors.brand,
  },
  cover: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: WIDTH * 0.8 },
  name: {
    marginHorizontal: PD_20,
    fontSize: 26,
    lineHeight: 36,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
  },
  figures: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: 20 },
  unit: { fontSize: 13, lineHeight: 28, color: colors.white },
  value: { fontSize: 20, fontWeight: '600', color: colors.white },
  rim: {
    height: radii.l,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
});
