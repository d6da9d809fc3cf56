import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { footerRecord } from '#/ui/detail/footerRecord';
import { GuestLoginTips } from '#/ui/detail/GuestLoginTips';
import { GuideBar } from '#/ui/detail/GuideBar';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { colors } from '#/ui/theme';
import { isVerticalVideo } from '#/ui/video/isVerticalVideo';
import { VideoPlayer } from '#/ui/video/VideoPlayer';
import type { VideoProgress } from '#/ui/video/VideoProps';
import { videoHeight } from '#/ui/video/videoHeight';
import { ArticleContent } from './ArticleContent';
import { gateOf, hasLeadVideo } from './articleRules';
import { askToLogIn } from './askToLogIn';
import { ContactFooter } from './ContactFooter';
import { LockedVideo } from './LockedVideo';
import type { WholeArticle } from './records';
import { useArticle } from './useArticle';
import { useReading } from './useReading';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** With `adviser_id` that consultant stands at the foot, and `t` names the channel of a contact. */
    article: { id?: string; adviser_id?: string; t?: string };
  }
}

const page = PageNames.Article;

const shareOf = (article: WholeArticle, id: string): ShareParams => ({
  shareIcon: article.covers?.[0],
  shareText: article.desc ?? '',
  shareTitle: article.title ?? '',
  shareLink: `${ShareUrlPrefix()}/article/${article.id}`,
  shareWXMinPath: `/pages/article/detail?id_article=${id}&from=app`,
});

const playbackOf = ({ currentTime, seekableDuration }: VideoProgress) => ({
  playback_time: Math.trunc(currentTime),
  playback_progress: seekableDuration > 0 ? Math.trunc((currentTime * 100) / seekableDuration) : 0,
});

export const Article = observer(function Article({ route }: ScreenProps<'article'>) {
  const { id = '', adviser_id: adviserId, t, pageId } = route.params;
  const { article, status, isFollow, reload } = useArticle(id, adviserId);
  const { info } = useUserStore();
  const gate = article && gateOf(article, info);

  const analytics = usePostAnalysisData(page, id);
  useScreenRecords(analytics);
  const pageData = { pageId: page, f_related_id: id };
  const record = footerRecord(pageData);
  const { scrollY, scroller } = useReading(analytics);
  const showsTitle = useIsPast(scrollY, 80);

  const [isFullScreen, setFullScreen] = useState(false);
  const [isPortrait, setPortrait] = useState<boolean>();
  const height = videoHeight(isPortrait ?? article?.video_format === 2);
  const hasVideo = article !== undefined && hasLeadVideo(article);
  const isPlaying = hasVideo && !gate;
  const hidden = isFullScreen && isPlaying && styles.hidden;

  const signing = useLayer<Question>();
  const offerSigning = () =>
    signing.open({
      onConfirm: () => {
        record(ClickTypes.Vip);
        newRouteTo('service');
      },
    });

  return (
    <View style={styles.page}>
      {!hidden && (
        <HeaderV2
          left
          withSearch
          title={showsTitle ? (article?.title ?? '') : ''}
          shareOption={article && shareOf(article, id)}
          onPressShare={article ? undefined : () => {}}
          pageInfo={{ page, f_related_id: id }}
        />
      )}
      {isPlaying && (
        <VideoPlayer
          uri={article.video ?? undefined}
          cover={article.hot_cover ?? undefined}
          videoFormat={article.video_format ?? undefined}
          scrollY={scrollY}
          callback={setFullScreen}
          onLoad={({ naturalSize }) => setPortrait(isVerticalVideo(naturalSize))}
          onProgressChange={(progress) => analytics.setCurrentRef(playbackOf(progress))}
        />
      )}
      {/* Hidden and not taken away, so that the reader comes back to the same place. */}
      <View style={[styles.page, hidden]}>
        <LoadingView loadingStatus={status} onRefresh={reload}>
          <Animated.ScrollView {...scroller} showsVerticalScrollIndicator={false}>
            {isPlaying && <View style={{ height }} />}
            {hasVideo && gate && (
              <LockedVideo
                height={height}
                onPress={() => askToLogIn(record, '视频登录') || offerSigning()}
              />
            )}
            {article && (
              <ArticleContent
                id={id}
                adviserId={adviserId}
                article={article}
                pageData={pageData}
                isFollow={isFollow}
                isClipped={gate === 'body'}
                onLocked={offerSigning}
              />
            )}
          </Animated.ScrollView>
        </LoadingView>
        {adviserId ? (
          <ContactFooter adviserId={adviserId} t={t} author={article?.author} record={record} />
        ) : (
          <DetailFooter cid={id} collectType={CollectionType.文章} pageData={pageData} />
        )}
        {article && (
          <>
            <GuestLoginTips bottom={76} />
            <GuideBar scrollY={scrollY} pageInfo={{ page: pageId, f_related_id: id }} />
          </>
        )}
      </View>
      <ModalAlert
        layer={signing}
        content="您还不是签约学员，去签约"
        ok="立即前往"
        viewStyle={styles.question}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  hidden: { display: 'none' },
  question: { width: 300 },
});
