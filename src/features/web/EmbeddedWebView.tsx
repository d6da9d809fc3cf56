/*
 * Shows a web page and joins it to the screen around it. Messages of the page go through
 * receiveMessage to one set of actions, and news of the app goes back through tell. usePageOnShow
 * holds the state of the page; a failure swaps the web view for an error view, whose retry brings
 * it back. Changes of the header go into the navigator's options, so no bar is drawn here, only
 * the style of the status bar.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import type { BarStyle } from '#/ui/header/SystemBar';
import { Loading, type LoadingHandle } from '#/ui/loading/Loading';
import { LoadingError } from '#/ui/loading/LoadingError';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { PhoneSettings } from '#/ui/web/WebViewProps';
import type { PageToAppMessage } from './bridge/PageToAppMessage';
import { shortPageMessage } from './bridge/pageMessage';
import { historyScript } from './bridge/pageScripts';
import { receiveMessage } from './bridge/receiveMessage';
import { embeddedActions } from './embeddedActions';
import { useCloseScreen } from './useCloseScreen';
import { usePageOnShow } from './usePageOnShow';
import { usePageShare } from './usePageShare';
import { usePictureUpload } from './usePictureUpload';

const PHONE: PhoneSettings = {
  allowsBackForwardNavigationGestures: true,
  nestedScrollEnabled: true,
};

/**
 * Asks that a cached copy be checked with the server before it is used.
 */
const HEADERS = { 'Cache-Control': 'no-cache' };

/** The upload of these pages has always been stamped by the second. */
const wholeSeconds = () => Math.trunc(clock.now() / 1000) * 1000;

/** A web page inside a screen of the app. It takes the room that the screen leaves it. */
export function EmbeddedWebView({ url }: { url: string }) {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { view, isFailed, tell, ...shown } = usePageOnShow(url, shortPageMessage);
  const spinner = useRef<LoadingHandle>(null);
  // The clock that is handed over keeps milliseconds as its unit but drops the part below a
  // second: 1234567 gives 1234000.
  const upload = usePictureUpload(wholeSeconds);
  const sharing = usePageShare();
  const [barStyle, setBarStyle] = useState<BarStyle>();

  // Runs at the start and again whenever isFailed changes: a retry shows the spinner anew, and the
  // cleanup hides it on failure or when the screen goes. Loading is drawn outside the branches
  // below, so its ref holds in both states.
  useEffect(() => {
    if (isFailed) return;
    spinner.current?.show();
    return () => spinner.current?.hide();
  }, [isFailed]);
  // Reads the newest tell at the time of the call. The focus callback can therefore have no
  // dependencies and runs when the screen gains focus, not after each draw.
  const enter = useEffectEvent(() => void tell('onShow'));
  useFocusEffect(useCallback(() => enter(), []));

  const changeHeader = ({
    navBar,
    title = '',
    withShare,
    textColor,
    barColor,
  }: PageToAppMessage) => {
    // Only a plain false hides the header, and the rest of the message is then passed over. A
    // message without navBar goes on and sets the header.
    if (navBar === false) {
      navigation.setOptions({ headerShown: false });
      return;
    }
    // A missing textColor counts as dark here.
    const isLight = textColor === 'light';
    const tint = isLight ? colors.white : '#000';
    const share = () => (
      <Touchable onPress={() => tell('onShare')}>
        <Text style={{ color: tint }}>分享</Text>
      </Touchable>
    );
    // Each message sets the whole look: one without withShare removes an earlier share button, and
    // one without a title clears the text.
    navigation.setOptions({
      title,
      headerRight: withShare ? share : undefined,
      headerTintColor: tint,
      headerTitleStyle: { color: tint },
      headerStyle: { backgroundColor: barColor },
    });
    // Without a textColor the status bar keeps the style it had.
    if (textColor) setBarStyle(isLight ? 'light-content' : 'dark-content');
  };

  const actions = embeddedActions({
    close,
    // The ref is looked up at the time of the call, as there is no web view while the error view
    // is shown.
    stopLoading: () => view.current?.stop(),
    changeHeader,
    share: sharing.ask,
    askForPicture: upload.ask,
  });

  return (
    <View style={styles.view}>
      {barStyle && <FocusAwareStatusBar barStyle={barStyle} />}
      {isFailed ? (
        <LoadingError onRefresh={shown.retry} />
      ) : (
        <PlatformWebView
          ref={view}
          source={{ url, headers: HEADERS }}
          after={historyScript}
          phone={PHONE}
          onMessage={(text, origin) =>
            receiveMessage(text, origin, {
              actions,
              reply: shown.replyTo,
              onFailure: () => toast.info('h5页面传数据导致app报错！'),
            })
          }
          onPage={shown.showPage}
          onLoad={() => {
            // The spinner is hidden at once, without waiting for the message to the page.
            spinner.current?.hide();
            void tell('onLoad');
          }}
          onError={shown.fail}
        />
      )}
      <Loading ref={spinner} />
      {upload.sheet}
      {sharing.sheets}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
