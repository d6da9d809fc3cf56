/*
 * Turns the requests of web pages into calls of the app. The handlers of pageActions serve the
 * service's own pages, those of openPageActions any page, and receiveMessage picks one by route
 * and hands it the request with a way to reply. Requests of the route "dva" branch once more by
 * their type, into store calls and typedActions. Clicks and reading positions go into the screen's
 * shared records, and the outcome of a share returns to the page through tellShareResult.
 */
import { ClickTypes, PageNames } from '#/api/analytics';
import { openLink } from '#/core/device/openLink';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { handleMp } from '#/navigation/miniPrograms';
import { newRouteTo } from '#/navigation/newRouteTo';
import { openTab } from '#/navigation/openTab';
import { readParams } from '#/navigation/routeParams';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { handleDva } from './bridge/handleDva';
import { needed, type PageToAppMessage } from './bridge/PageToAppMessage';
import { readingProgress } from './bridge/readingProgress';
import { type Actions, actionFor } from './bridge/receiveMessage';
import { copyForPage } from './copyForPage';
import { openChat } from './openChat';
import { openFromPage } from './openFromPage';
import type { PageScreen } from './PageScreen';
import { tellShareResult } from './tellShareResult';
import { typedActions } from './typedActions';

const { qq, copyLink, miniProgram } = ShareChannel;
const CHAT_SOURCE = 'webview页面';

/** QQ and the link are offered everywhere, unless the page chose the link itself. */
const withUsualChannels = (channels: number[]) =>
  channels.includes(copyLink) ? channels : [...new Set([...channels, qq, copyLink])];

/** What the service's own pages can ask of the app, by `route`. */
export function pageActions(screen: PageScreen): Actions {
  const { startUrl, records } = screen;
  const types = typedActions(screen);
  // Sends the click at once, without waiting for what the request leads to, so a login or chat
  // that is given up is counted too.
  const recordClick = (button_id: number) => records.postAnalyticsData({ button_id });
  const pageInfoOf = ({ pageData }: PageToAppMessage) => ({
    page: pageData?.pageId ?? PageNames.WebViewPage,
    module_name: startUrl,
  });

  return {
    'webView-goback': () => screen.goBack(),
    'webView-close': () => screen.close(),
    // The screen's close is handed over for a finished form that names no address to go on to.
    webView: (request) => openFromPage(request, screen.close),
    login(request, reply) {
      recordClick(ClickTypes.Login);
      const { redirectUrl = '' } = request;
      // The page gets loginMsg without a payload, and only when the store calls back.
      return stores.onePassStore.login(redirectUrl, () => reply('loginMsg'), request);
    },
    me: () => openTab('me'),
    meiqia({ preMsg }) {
      recordClick(ClickTypes.Online);
      // Here the page's loading is stopped on iPhones, which meiqiaRedirect does not ask for.
      return openChat(CHAT_SOURCE, preMsg, screen.stopLoading);
    },
    meiqiaRedirect({ preMsg }) {
      recordClick(ClickTypes.Online);
      return openChat(CHAT_SOURCE, preMsg);
    },
    share(request, reply) {
      recordClick(ClickTypes.ShareRt);
      // A list of [2, 3] becomes [2, 3, 0, 10001]. A request without a list fails here, before the
      // menu opens but after its click was recorded.
      const shareTypeArr = withUsualChannels(needed(request.shareTypeArr));
      const params = { ...request, shareTypeArr };
      stores.appStore.showShareMenu(params, pageInfoOf(request), tellShareResult(reply));
    },
    shareWxMiniProgram(request, reply) {
      recordClick(ClickTypes.ShareRt);
      const tell = tellShareResult(reply);
      return stores.appStore.share(miniProgram, request, pageInfoOf(request), tell);
    },
    uploadImage: ({ source }, reply) => screen.askForPicture({ source, reply }),
    clipboard: (request) => copyForPage(request, toast.text),
    linking(request) {
      const url = needed(request.url);
      // Only phone numbers count as a call for advice; other links open unrecorded.
      if (url.includes('tel:')) recordClick(ClickTypes.CallAdvice);
      return openLink(url);
    },
    // The page's values pass through readParams first, so a title that is no text never reaches
    // the bar.
    customNaviParams: (request) => screen.changeBar(readParams('webview', request)),
    mp: ({ url }) => handleMp(needed(url)),
    jumpCenter: ({ url }) => newRouteTo(needed(url)),
    async dva(request, reply) {
      const { type = '', payload } = request;
      // A type without the prefix is looked up among typedActions; an unknown one is passed over
      // without an answer.
      if (!type.startsWith('store/')) return actionFor(types, type)?.(request, reply);
      const answer = await handleDva(type, payload);
      // The result is wrapped in an object, so an operation that returns nothing is still
      // answered. Only a call that was ignored stays silent.
      if (answer) reply('dvaCallback', { type, data: answer.data });
    },
  };
}

/** What any page may tell: how it is read. */
export const openPageActions = ({ records, showTitle }: PageScreen): Actions => ({
  // All three measures are read before the records change, so a message that lacks one leaves them
  // as they were. The progress so far goes into readingProgress along with the new position.
  pageScroll(request) {
    const scroll_top = needed(request.scrollTop);
    const content_height = needed(request.pageHeight);
    const { browse_progress } = records.analyticsRef.current;
    const scrolled = {
      pageHeight: content_height,
      innerHeight: needed(request.innerHeight),
      scrollTop: scroll_top,
    };
    records.setCurrentRef({
      scroll_top,
      content_height,
      browse_progress: readingProgress(scrolled, browse_progress),
    });
  },
  // Anything but a real true hides the title, also the text "true" or a missing field.
  pageScrollTitle: (request) => showTitle(request.showTitle === true),
});
