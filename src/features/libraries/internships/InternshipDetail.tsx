/*
 * Shows one internship post, with a button that opens a sheet on how to apply. The post and the
 * user together decide what is seen: a referral shows its head to everybody, but its sections and
 * its sheet only to signed clients. Scrolling feeds `onOffset`, which brings the job's name into
 * the header. Confirming the sheet copies its text and reports the result in a toast.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSignedClient } from '#/account/isSignedClient';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT, IS_IOS } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { colors } from '#/ui/theme';
import { copyOrComplain } from '../frame/copyOrComplain';
import { useScrolledTitle } from '../frame/useScrolledTitle';
import { ClientGate } from './ClientGate';
import { PostHead, PostSections } from './PostSections';
import { isReferral } from './records';
import { usePost } from './usePost';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    interndetail: { id?: Id };
  }
}

const PAGE = PageNames.InternshipDetail;

/** The sheet leaves before the toast comes. */
const SHEET_LEAVES = 300;

export const InternshipDetail = observer(function InternshipDetail({
  route,
}: ScreenProps<'interndetail'>) {
  const { id = '' } = route.params;
  const user = useUserStore().info;
  // The returned `record` also reports the copy click below.
  const record = useVisit(PAGE, { f_related_id: id, again: user });
  const { post, status, reload } = usePost(id, user);
  const [title, onOffset] = useScrolledTitle(post.job_name);
  // Worked out anew in each render, so logging in as a signed client opens the post without
  // leaving the page.
  const isGated = isReferral(post) && !isSignedClient(user);

  const [isSheetShown, setSheetShown] = useState(false);
  // Another post or another student begins with "loading", and must not find the sheet open.
  if (isSheetShown && (status !== 'success' || isGated)) setSheetShown(false);

  // The order matters: a guest goes to the login first, even for a referral, and a student who
  // isn't a signed client is refused before `post_way` is looked at. Only a post with a way to
  // apply opens the sheet, so it never comes up empty.
  const onReportPress = () => {
    if (!user) newRouteTo('login');
    else if (isGated) toast.info('签约学员才可以查看!');
    else if (post.post_way) setSheetShown(true);
    else toast.info('暂无投递方式');
  };
  // A dismissal ends here, with no click recorded and nothing copied. A failed copy has already
  // been reported by `copyOrComplain`, so only success needs a toast.
  const closeSheet = async (isDismissed: boolean) => {
    setSheetShown(false);
    if (isDismissed) return;
    record(ClickTypes.Copy);
    if (await copyOrComplain(post.post_way))
      clock.after(SHEET_LEAVES, () => toast.text('复制成功'));
  };

  // `title` is empty until the page has scrolled past its own heading. The share icon falls back
  // to the common logo for a post without one.
  const header = (
    <HeaderV2
      left
      title={title}
      pageInfo={{ page: PAGE, f_related_id: id }}
      shareOption={{
        shareIcon: post.logo || contentUrl('orv-app/share-logo.png'),
        shareText: '10000+份名企内推机会等你来拿',
        shareTitle: `我正在查看${post.job_name}的实习岗位`,
        shareLink: `${ShareUrlPrefix()}/post/${id}`,
      }}
    />
  );

  // The foot button stays for gated posts as well; its press handler explains the refusal.
  return (
    <Page header={header} status={status} onRefresh={reload}>
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y)}
        style={styles.content}
      >
        <PostHead post={post} />
        {isGated ? (
          <View style={styles.gate}>
            <ClientGate />
          </View>
        ) : (
          <PostSections post={post} />
        )}
      </ScrollView>
      <FootButton
        height={68}
        label={isReferral(post) ? '查看投递信息' : '查看投递方式'}
        onPress={onReportPress}
      />
      <TipsModal
        modalVisible={isSheetShown}
        lockName="intern-tips-modal"
        title="提示"
        desc={post.post_way}
        textStyle={styles.way}
        ok="复制"
        onClose={closeSheet}
      />
    </Page>
  );
});

/**
 * `ClientGate` stretches to its parent, and a ScrollView's content gives it no height to fill, so
 * the gate needs a set one: on a screen 800 high, 500 on iOS and 580 elsewhere.
 */
const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: colors.page },
  gate: { height: HEIGHT - (IS_IOS ? 300 : 220), marginTop: 10 },
  way: { textAlign: 'center' },
});
