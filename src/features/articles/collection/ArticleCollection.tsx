/*
 * Shows a collection of articles: a header that can be shared, a head with picture, name and
 * intro, and the paged rows beneath. loadPage fetches the collection's own record along with the
 * first page and puts it into that page's data. onAnswer then lifts it into state, which the
 * header, the share option and the head all read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { ApiResponse } from '#/api/types';
import { ArticleListItem } from '#/cards/articles/ArticleListItem';
import type { ArticleRecord } from '#/cards/records';
import { PD_20 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { footerRecord } from '#/ui/detail/footerRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Merged into the app's shared RouteParams. The id is optional, so the screen falls back to an
 * empty string.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    articlecollection: { id?: string };
  }
}

type Collection = { name?: string | null; intro?: string | null; img?: string | null };
/**
 * Only the first page carries a collection.
 */
type CollectionPage = ServerPage<ArticleRecord> & { collection?: Collection };

const page = PageNames.ArticleCollection;
/**
 * Shaped like a server answer, with a code other than 0, which is how loadPage itself recognises
 * failure.
 */
const FAILED = { code: 1, message: '', data: null };

/** The first page counts only together with the collection's own record. */
async function loadPage(id: string, number: number): Promise<ApiResponse<CollectionPage>> {
  // Without an id neither request goes out.
  if (!id) return FAILED;
  // Both requests run side by side. From page 2 on the first entry is undefined, which Promise.all
  // hands through, and the list's answer is returned as it came.
  const [detail, list] = await Promise.all([
    number === 1 ? api.getCollectionDetail<Collection[]>(id) : undefined,
    api.getCollectionList<ServerPage<ArticleRecord>>(id, number, 20),
  ]);
  if (!detail) return list;
  // The record arrives in an array, of which the first entry counts. A refusal gives false and an
  // empty array undefined; either one fails the whole page, even when the list itself was
  // answered.
  const collection = detail.code === 0 && detail.data?.[0];
  // Code and message stay those of the list. Spreading null data adds nothing, so a refused list
  // doesn't throw here.
  return collection ? { ...list, data: { ...list.data, collection } } : FAILED;
}

/** Articles that the editors have put together. */
export function ArticleCollection({ route }: ScreenProps<'articlecollection'>) {
  const { id = '', wxPath } = route.params;
  useVisit(page, { f_related_id: id });

  // Undefined until the first page is in. Until then the title is empty, and spreading it into
  // Head passes no props.
  const [collection, setCollection] = useState<Collection>();
  const list = usePagedList<ArticleRecord, CollectionPage>(id, (number) => loadPage(id, number), {
    read: readPage,
    quiet: true,
    // Later pages have no collection, and the test keeps them from wiping the one already set.
    onAnswer: (data) => data.collection && setCollection(data.collection),
  });
  const name = collection?.name ?? '';

  // The record is made anew for each press, because it is tied to the id of the article pressed
  // and not to the collection.
  const open = (related_id: Id) => {
    const record = footerRecord({ pageId: page, f_related_id: related_id });
    record(ClickTypes.ArticleDetail, { related_id });
    newRouteTo(addressTo('article', { id: related_id }));
  };

  // HeaderV2 stands outside LoadingView, so it is drawn whatever status the list has. Head is part
  // of the list and scrolls away with it.
  return (
    <View style={styles.page}>
      <HeaderV2
        title={name}
        shareOption={{
          shareTitle: name,
          shareText: collection?.intro ?? '',
          shareIcon: collection?.img ?? '',
          shareLink: `${ShareUrlPrefix()}/collectionarticle/${id}`,
          shareWXMinPath: `/${wxPath}?id=${id}&from=app`,
        }}
        pageInfo={{ page, f_related_id: id }}
        style={styles.header}
      />
      <LoadingView loadingStatus={list.status} onRefresh={() => void list.reload()}>
        <PagedList
          list={list}
          keyOf={(row) => row.id}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <ArticleListItem data={item} type={0} onPress={() => open(item.id)} />
            </View>
          )}
          ListHeaderComponent={<Head {...collection} total={list.total} />}
          empty={null}
          foot={{
            loadingText: '加载中...',
            endText: '没有更多了',
            evenEmpty: true,
            style: styles.foot,
          }}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.list}
        />
      </LoadingView>
    </View>
  );
}

/**
 * The total comes from the list, the rest from the collection. Without a name the title is a lone
 * '#'.
 */
const Head = ({ name, intro, img, total }: Collection & { total: number }) => (
  <View style={styles.head}>
    <View style={styles.face}>
      <SizedPicture source={img} width={56} style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>{`#${name ?? ''}`}</Text>
        <Text style={styles.count}>{`${total}个内容`}</Text>
      </View>
    </View>
    <Text style={styles.intro}>{intro}</Text>
    <View style={styles.rim} />
  </View>
);

/**
 * The rim is a strip with round upper corners in the list's white on the head's tint, so the rows
 * seem to lie on a sheet that begins under the head. The transparent header lets the page's tint
 * through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.brandSoft },
  header: { backgroundColor: 'transparent' },
  list: { paddingBottom: 50, backgroundColor: colors.white },
  head: { gap: 12, paddingTop: 12, backgroundColor: colors.brandSoft },
  face: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: PD_20 },
  cover: { borderRadius: radii.m },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  count: { fontSize: 12, lineHeight: 17, color: colors.faint },
  intro: { paddingHorizontal: PD_20, fontSize: 14, lineHeight: 21, color: colors.text },
  rim: {
    height: 12,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  row: { paddingHorizontal: PD_20 },
  foot: { height: 36, justifyContent: 'center' },
});
