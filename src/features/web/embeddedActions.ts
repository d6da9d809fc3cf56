/*
 * Builds the handlers, keyed by route, that receiveMessage runs for a page embedded in another
 * screen. What touches the surrounding screen goes to its HostScreen callbacks; the rest goes
 * straight to navigation, the chat, the clipboard or the stores.
 */
import { openLink } from '#/core/device/openLink';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isRecord } from '#/core/values/isRecord';
import { newRouteTo } from '#/navigation/newRouteTo';
import { openTab } from '#/navigation/openTab';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ShareParams } from '#/navigation/share/ShareParams';
import type { UploadRequest } from './bridge/handleUploadImage';
import { needed, type PageToAppMessage } from './bridge/PageToAppMessage';
import type { Actions, Reply } from './bridge/receiveMessage';
import { copyForPage } from './copyForPage';
import { openChat } from './openChat';

const CHAT_SOURCE = '自定义webview';

type HostScreen = {
  close(): void;
  stopLoading(): void;
  changeHeader(wanted: PageToAppMessage): void;
  share(wanted: ShareParams, reply: Reply): void;
  askForPicture(request: UploadRequest): void;
};

/** What a page inside another screen can ask of the app: less than one that has the screen to itself. */
export const embeddedActions = (screen: HostScreen): Actions => ({
  'webView-close': () => screen.close(),
  webView: ({ url }) => newRouteTo(needed(url)),
  login: () => RootNavigation.navigate('login'),
  me: () => openTab('me'),
  // Passing stopLoading makes openChat end the page's loading on iPhones; meiqiaRedirect leaves it
  // out, so there the page loads on.
  meiqia: ({ preMsg }) => openChat(CHAT_SOURCE, preMsg, screen.stopLoading),
  meiqiaRedirect: ({ preMsg }) => openChat(CHAT_SOURCE, preMsg),
  share: (request, reply) => screen.share(request, reply),
  uploadImage: ({ source }, reply) => screen.askForPicture({ source, reply }),
  clipboard: (request) => copyForPage(request, toast.info),
  linking: ({ url }) => openLink(needed(url)),
  customNaviParams: (request) => screen.changeHeader(request),
  dva({ type, payload }) {
    if (type !== 'app/setBottomBarDots') return;
    // A payload that is no record and one without a course both give NaN and end in the error
    // below. The text "3" counts as 3.
    const course = isRecord(payload) ? Number(payload.course) : Number.NaN;
    if (Number.isNaN(course)) throw new Error('The request lacks the number of dots.');
    // The store has the last word: with 2 dots, a request for 5 leaves 2 and one for 0 sets 0.
    stores.appStore.setCourseDot(course);
  },
});
