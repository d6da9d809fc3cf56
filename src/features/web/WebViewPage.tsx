import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { addTimestamp } from '#/core/addTimestamp';
import { clock } from '#/core/clock';
import { contentUrl } from '#/core/contentUrl';
import { BaseStyle, HEIGHT } from '#/core/layout';
import { IS_ANDROID } from '#/core/platform';
import { stores } from '#/core/stores';
import { navigateReplace, newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { actOnRequest } from '#/navigation/web/actOnRequest';
import { getAdmissionReportId } from '#/navigation/web/getAdmissionReportId';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import type { PageRequest } from '#/navigation/web/PageRequest';
import { barBackStep, keyBackStep } from '#/navigation/web/pageBackSteps';
import { appObjectScript } from '#/navigation/web/pageMessage';
import { historyScript, scrollScript } from '#/navigation/web/pageScripts';
import { sendToPage } from '#/navigation/web/sendToPage';
import { originOf } from '#/navigation/web/webAddress';
import { useBackPress } from '#/ui/layers/useBackPress';
import { Loading, type LoadingHandle } from '#/ui/page/Loading';
import { LoadingError } from '#/ui/page/LoadingError';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { PhoneSettings, WebPage, WebViewHandle } from '#/ui/web/WebViewProps';
import { appObjectMessage } from './appObjectMessage';
import { openPageActions, pageActions } from './pageActions';
import { useAppNews } from './useAppNews';
import { usePageBar } from './usePageBar';
import { usePageRecords } from './usePageRecords';
import { usePictureUpload } from './usePictureUpload';
import { WebPageBar } from './WebPageBar';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    webview: PageRequest & { withRightBtn?: boolean; showClose?: boolean; showLoading?: boolean };
  }
}

const LONGEST_SPINNER = 3000;
const LONGEST_CENTRED_TITLE = 15;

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
