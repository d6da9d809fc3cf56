/*
 * Presents one book with its summary, introduction and catalogue, and leads on to the reader. The
 * route's id and the current student's id pick the query, whose book fills the header title, the
 * share data and the scrolled content. Only the middle of the page waits for the answer: header,
 * foot and shelf button are there from the start, so each of them copes with a missing book. The
 * scroll view writes its offset into a shared value that the header follows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BaseStyle, PD_20, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { useVisit } from '#/ui/page/useVisit';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';
import { BookSummary } from '../BookSummary';
import { bookShare } from '../bookShare';
import { Catalogue } from '../Catalogue';
import { useHandbookDetailQuery } from '../queries';
import { MyReadingButton } from './MyReadingButton';

/**
 * Merges this screen's parameters into the shared `RouteParams`, which is what lets
 * `ScreenProps<'datadetail'>` know `id`. It is optional, and without it the query answers with an
 * error status instead of asking the server.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    datadetail: { id?: Id };
  }
}

/**
 * Kept without a host: the ground picture is completed by `contentUrl`, while `SizedPicture` gets
 * the path as it is.
 */
const PICTURES = 'mobile/database/detail';

/** A book before it is read. */
export const DataDetail = observer(function DataDetail({ route }: ScreenProps<'datadetail'>) {
  const { id } = route.params;
  const record = useVisit(PageNames.DataDetail, { f_related_id: id });
  // The student's id is read from the store inside the observer, so signing in renders the page
  // again with that student's own query.
  const { book, status, reload } = useHandbookDetailQuery(id, useUserStore().info?.id_guest);
  // Until the book arrives it is taken for an e-book, so tag and label start in their usual form.
  // `Number` accepts a listtype of '1' as well as 1.
  const isEbook = !book || Number(book.listtype) === 1;

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  const read = () => {
    // The button lies outside the `LoadingView` and can be pressed before there is a book; without
    // this check `book.id` would throw.
    if (!book || !isEbook) return;
    record(ClickTypes.DataRead, { related_id: book.id });
    newRouteTo(addressTo('dataread', { id: book.id }));
  };

  const tag = (
    <SizedPicture
      source={`${PICTURES}/${isEbook ? 'ebook' : 'book'}-tag.png`}
      width={50}
      height={18}
    />
  );
  // The ground picture is absolute and comes first, so everything after it is drawn on top. The
  // share path uses the book's id once it is known and the route's id before that, while title and
  // texts have fallbacks of their own.
  return (
    <View style={styles.page}>
      <AutoImage
        source={{ uri: contentUrl(`${PICTURES}/detail-bg.png`) }}
        width={WIDTH}
        style={styles.ground}
      />
      <HeaderV2
        left
        black
        title={book?.name_hb || '书籍详情'}
        scrollY={scrollY}
        pageInfo={{ page: PageNames.DataDetail, f_related_id: id }}
        shareOption={{
          ...bookShare(book),
          shareLink: `${ShareUrlPrefix()}/database/index`,
          shareWXMinPath: `/subpages/database/book/index?id=${book?.id ?? id}&from=app`,
        }}
      />
      <LoadingView loadingStatus={status} onRefresh={reload}>
        <Animated.ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={styles.content}
        >
          <View style={styles.top}>{book && <BookSummary book={book} tag={tag} />}</View>
          <View style={styles.card}>
            <Text style={styles.heading}>简介</Text>
            <Text style={styles.intro}>{book?.intro}</Text>
            <Text style={styles.heading}>目录</Text>
            <Catalogue entries={book?.catalogue} />
          </View>
        </Animated.ScrollView>
      </LoadingView>
      <View style={styles.foot}>
        <ShadowTop />
        <Touchable onPress={read} style={[BaseStyle.center, styles.button]}>
          <Text style={styles.label}>{isEbook ? '开始阅读' : '免费领取，包邮到家'}</Text>
        </Touchable>
      </View>
      <BottomSafeSpacer />
      <MyReadingButton pageName={PageNames.DataDetail} />
    </View>
  );
});

/**
 * Content and card both grow, so that the white card reaches down to the foot even when
 * introduction and catalogue are short.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { position: 'absolute' },
  content: { flexGrow: 1 },
  top: { padding: PD_20, paddingTop: spaces.m },
  card: {
    flexGrow: 1,
    padding: PD_20,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  heading: {
    marginBottom: spaces.s,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: colors.title,
  },
  intro: { marginBottom: spaces.xl, fontSize: 14, lineHeight: 23, color: colors.text },
  foot: { paddingHorizontal: PD_20, paddingVertical: spaces.s, backgroundColor: colors.white },
  button: { height: 47, borderRadius: 6, backgroundColor: colors.link },
  label: { fontSize: 18, lineHeight: 25, color: colors.white },
});
