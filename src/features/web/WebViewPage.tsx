/*
 * Hosts a web page and draws around it what the page or the route asks for. usePageOnShow holds
 * the present address, the way back and the failure; usePageBar makes the bar from that address
 * and the route's parameters; usePageLoad runs the spinner and tells when a page is late. The
 * three meet in the bar and in the two ways of going back. Messages of the page are answered by
 * actions built on one screen object, and the page in turn hears of load, show, hide and share.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { addTimestamp } from '#/core/addresses/addTimestamp';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BaseStyle, HEIGHT } from '#/core/device/layout';
import { IS_ANDROID } from '#/core/device/platform';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { SquarePen } from '#/ui/icons';
import { useBackPress } from '#/ui/layers/useBackPress';
import { Loading } from '#/ui/loading/Loading';
import { LoadingError } from '#/ui/loading/LoadingError';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Draggable } from '#/ui/scroll/Draggable';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { PhoneSettings } from '#/ui/web/WebViewProps';
import { appObjectScript } from './bridge/appObject';
import { getAdmissionReportId } from './bridge/getAdmissionReportId';
import { isEmploymentReport } from './bridge/isEmploymentReport';
import type { PageToAppMessage } from './bridge/PageToAppMessage';
import { barBackStep, keyBackStep } from './bridge/pageBackSteps';
import { pageMessage } from './bridge/pageMessage';
import { historyScript, scrollScript } from './bridge/pageScripts';
import { receiveMessage } from './bridge/receiveMessage';
import { openPageActions, pageActions } from './pageActions';
import { useAppNews } from './useAppNews';
import { useCloseScreen } from './useCloseScreen';
import { usePageBar } from './usePageBar';
import { usePageLoad } from './usePageLoad';
import { usePageOnShow } from './usePageOnShow';
import { usePictureUpload } from './usePictureUpload';

/**
 * Adds this route to the shared table by declaration merging. It takes the fields that a page can
 * send in a message, so an opener can set the bar beforehand in the same terms.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    webview: PageToAppMessage & {
      withRightBtn?: boolean;
      showClose?: boolean;
      showLoading?: boolean;
    };
  }
}

/**
 * A title of 15 characters is still centred; one of 16 is set to the left.
 */
const LONGEST_CENTRED_TITLE = 15;

const REPORT_GREETING = '你好，我对录取报告很感兴趣，想咨询更多申请相关的问题';

/**
 * LOAD_CACHE_ELSE_NETWORK takes a stored copy, even an expired one, before the network is asked.
 * The web view's own swipe through its history is off, so going back is decided by the steps in
 * this screen.
 */
const PHONE: PhoneSettings = {
  cacheEnabled: true,
  cacheMode: 'LOAD_CACHE_ELSE_NETWORK',
  sharedCookiesEnabled: true,
  allowsInlineMediaPlayback: true,
  allowsFullscreenVideo: true,
  textZoom: 100,
  scalesPageToFit: true,
  setBuiltInZoomControls: true,
  mixedContentMode: 'compatibility',
  bounces: true,
  allowsBackForwardNavigationGestures: false,
};

/**
 * The line break keeps the end of the first script apart from the start of the second.
 */
const AFTER_LOAD = `${historyScript}\n${scrollScript}`;

/**
 * The full-screen host of all web pages. The service's own pages may ask it for what the app can do; those
 * of others are only shown.
 */
export const WebViewPage = observer(function WebViewPage({
  route: { params },
}: ScreenProps<'webview'>) {
  const startUrl = params.url ?? '';
  // The stamped address is the one that gets loaded; the records keep startUrl, so the stamp
  // doesn't split one page into many names.
  const address = addTimestamp(startUrl);

  const close = useCloseScreen();
  const [isTitleShown, setTitleShown] = useState(false);
  const { view, page, isFailed, ...shown } = usePageOnShow(address, pageMessage);
  // Follows the address now on show and not the one that was opened: an own page without a bar
  // gets one when it moves to a page of others, and loses it on the way back.
  const [bar, changeBar] = usePageBar(page.url, params);
  // Only a plain false turns the spinner off; a route that says nothing gets it.
  const { spinner, isLate, end, hear } = usePageLoad(params.showLoading !== false, isFailed);
  const { tell } = shown;
  const records = usePostAnalysisData(params.pageId);
  const upload = usePictureUpload();
  const { canGoBack } = page;
  const { gesture } = bar;

  // The step stay does nothing. During a failure there is no web view, so a step back would then
  // have no effect.
  const leave = (step: 'stay' | 'back' | 'close') => {
    if (step === 'back') view.current?.goBack();
    if (step === 'close') close();
  };
  const goBack = () => leave(barBackStep({ ...page, isFailed }));
  // The value true says that the key has been dealt with, also when the step was to stay;
  // otherwise the system's own handling would follow. A late page counts as if its gesture were
  // allowed.
  useBackPress(() => {
    leave(keyBackStep({ ...page, isFailed }, gesture || isLate));
    return true;
  });

  useAppNews(tell);

  const { setCurrentRef } = records;
  // Depends on the function taken out of records, so a new records object alone doesn't set the
  // reference again.
  useEffect(() => setCurrentRef({ module_name: startUrl }), [setCurrentRef, startUrl]);
  // Packs two flags into one text, such as "true false", so that a change of either is a change of
  // one value.
  const wayBack = `${canGoBack} ${gesture}`;
  useScreenRecords(records, { again: wayBack });

  // Uses the newest tell without being a dependency. The returned function runs when the screen
  // loses focus, and also when wayBack changes: the page then hears onHide and right after it
  // onShow, though the screen never left.
  const enter = useEffectEvent(() => {
    void tell('onShow');
    return () => void tell('onHide');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is told anew when its way back changes
  useFocusEffect(useCallback(() => enter(), [wayBack]));

  // Built anew on each draw, so the actions made from it work with the present bar, records and
  // ways back.
  const screen = {
    startUrl,
    goBack,
    close,
    stopLoading: () => view.current?.stop(),
    changeBar,
    showTitle: setTitleShown,
    askForPicture: upload.ask,
    records,
  };

  // Read from the present address, so the footer for a report comes and goes as the page moves.
  const reportId = getAdmissionReportId(page.url);

  // A failed or late page gets the bar even if it asked for none, as it would otherwise offer no
  // way out. The length of the title sets its side even while its text is held back. The button
  // for feedback, the one for closing and the sheet come after the web view and so lie above it.
  return (
    <View style={styles.page}>
      {(bar.isShown || isFailed || isLate) && (
        <HeaderV2
          title={isTitleShown ? bar.title : ''}
          left={reportId !== undefined || bar.title.length > LONGEST_CENTRED_TITLE}
          hiddenRight={params.withRightBtn === false}
          style={{ backgroundColor: bar.barColor }}
          barStyle={bar.isLight ? 'light-content' : 'dark-content'}
          shareOption={bar.withShare ? {} : undefined}
          isWebView
          addLog={() => tell('onShare')}
          pageInfo={{ page: PageNames.WebViewPage, module_name: startUrl }}
          onPressLeft={goBack}
        />
      )}
      {isFailed ? (
        <LoadingError onRefresh={shown.retry} />
      ) : (
        <KeyboardAvoidingView behavior="padding" enabled={IS_ANDROID} style={styles.body}>
          <PlatformWebView
            ref={view}
            source={{ url: address }}
            before={appObjectScript()}
            after={AFTER_LOAD}
            phone={PHONE}
            onMessage={(text, origin) => {
              // Comes before the message is read: whatever it says, it shows that the page is
              // alive, and the page no longer counts as late.
              hear();
              // Both sets of actions are made for each message, from the screen as it was last
              // drawn.
              void receiveMessage(text, origin, {
                actions: pageActions(screen),
                openActions: openPageActions(screen),
                reply: shown.replyTo,
              });
            }}
            onPage={shown.showPage}
            onStart={() => {
              // A new document starts with its title hidden, until showTitle is called for it; a
              // title asked for by the page before doesn't carry over.
              setTitleShown(false);
              shown.greet();
            }}
            onLoad={(isSilent) => {
              // isSilent matters only to the end of the loading; the page is told of its load in
              // either case.
              end(isSilent);
              void tell('onLoad');
            }}
            onError={shown.fail}
          />
        </KeyboardAvoidingView>
      )}
      {reportId !== undefined && (
        <DetailFooter
          key={reportId}
          cid={reportId}
          collectType={CollectionType.录取数据}
          pageData={{ pageId: PageNames.ReportDetail, f_related_id: reportId }}
          chatDataMsg={REPORT_GREETING}
        />
      )}
      <Loading ref={spinner} />
      {isEmploymentReport(address) && (
        <Draggable
          Y={HEIGHT / 1.3}
          style={styles.feedback}
          onPress={() => {
            // The press is recorded before the new screen opens, so it is still counted for this
            // page.
            records.postAnalyticsData({ button_id: ClickTypes.FeedBack });
            newRouteTo(addressTo('feedback', { type: 'jobReport' }));
          }}
        >
          <SquarePen color={colors.brand} size={18} />
          <Text style={BaseStyle.f10}>反馈</Text>
        </Draggable>
      )}
      {params.showClose && (
        <Touchable aria-label="返回" onPress={close} style={styles.close}>
          <CacheImage
            source={{ uri: contentUrl('orv-app/univ/webview-btn-back-1.png') }}
            style={styles.closeFace}
          />
        </Touchable>
      )}
      {upload.sheet}
    </View>
  );
});

/**
 * The radius of 25 is half of the 50 by 50 face, which makes the button round. The close button is
 * placed absolutely, so it takes no room from the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  feedback: {
    width: 50,
    height: 50,
    borderRadius: 25,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
  },
  close: { position: 'absolute', bottom: 100, alignSelf: 'center' },
  closeFace: { width: 206, height: 38 },
});
