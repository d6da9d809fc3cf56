/*
 * Puts a consultant's page together: the profile, the tabs with cases and articles, and the bar
 * for getting in touch. `useAdviserInfo` supplies the profile, and with it the state of the page;
 * the tabs are loaded from the same `id` by their own hook. The top bar and the body share
 * `scrollY`. Presses are recorded for analytics first and then open another screen or the contact
 * dialog.
 */
import { useMemo, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { footerRecord } from '#/ui/detail/footerRecord';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { CHANNEL_CODE } from '../channelCode';
import { AdviserBody } from './AdviserBody';
import { AdviserTopBar } from './AdviserTopBar';
import { ContactBar } from './ContactBar';
import { ProfileBlock } from './ProfileBlock';
import { profileShare } from './profileTexts';
import type { AdviserArticle, AdviserCase } from './tabItems';
import { useAdviserInfo } from './useAdviserInfo';
import { useAdviserTabs } from './useAdviserTabs';

/**
 * The last two are used for nothing but the contact dialog, which receives them as a pair.
 */
type Params = { id?: string; t?: string; booth_record_id?: string; exclusive_id?: string };

/**
 * Adds this route to the shared `RouteParams`, which is what makes `ScreenProps<'adviser'>`
 * type-check.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    adviser: Params;
  }
}

const PAGE = PageNames.Adviser;

/** Cases and articles that are opened from here have this consultant at their foot. */
function rowOpeners(adviser_id: string, t: string) {
  // Recording comes before navigating, so the click is counted while this page is still the
  // current one. `adviser_id` and `t` travel on to the opened screen.
  const open = (route: ScreenName, button: number, id: Id) => {
    footerRecord({ pageId: PAGE, f_related_id: adviser_id })(button, { related_id: id });
    newRouteTo(addressTo(route, { id, adviser_id, t }));
  };
  // The two kinds of row name their id differently: a case has `id_news`, an article has `id`.
  return {
    onCase: ({ id_news }: AdviserCase) => open('case', ClickTypes.CaseDetail, id_news),
    onArticle: ({ id }: AdviserArticle) => open('article', ClickTypes.ArticleDetail, id),
  };
}

/** A consultant's page. */
export function Adviser({ route: { params } }: ScreenProps<'adviser'>) {
  // The defaults let the calls below work with strings throughout, never with undefined.
  const { id = '', t = '', booth_record_id = '', exclusive_id = '' } = params;
  const { state: profile, loadingStatus, isFromCache, refresh } = useAdviserInfo(id);
  const tabs = useAdviserTabs(id);
  const record = useVisit(PAGE, { f_related_id: id });
  const scrollY = useSharedValue(0);
  const contact = useRef<CallModalHandle>(null);
  // Keeps both handlers the same until `id` or `t` changes, so the body is not given new ones on
  // each render.
  const openers = useMemo(() => rowOpeners(id, t), [id, t]);

  const openHonours = () => {
    record(ClickTypes.AdviserHonor, { related_id: id });
    newRouteTo(addressTo('adviserhonor', { id, t }));
  };
  // The portrait and the rest of the bar open the same dialog, and only the suffix of
  // `module_name` separates them in the analytics. `as const` makes the booth a pair of fixed
  // length, without which TypeScript would refuse to spread it between the other arguments.
  const gotoClue = (isPortrait: boolean) => {
    const module_name = `顾问详情页底部打开获客助手${isPortrait ? ':点击顾问头像打开' : ''}`;
    record(ClickTypes.GotoClue, { module_name, related_id: id });
    const booth = [booth_record_id, exclusive_id] as const;
    void contact.current?.show(id, t, CHANNEL_CODE, ...booth, 'adviser', id, profile ?? undefined);
  };

  // Sharing waits for a fresh profile, so that a text built from cached data is not sent out.
  const share = profile && !isFromCache ? profileShare(id, profile) : undefined;
  // The body depends on there being a profile, whatever the status is. The contact bar also needs
  // a name, and stays away when it is empty.
  return (
    <Page
      header={<AdviserTopBar id={id} scrollY={scrollY} profile={profile} share={share} />}
      status={loadingStatus}
      onRefresh={refresh}
    >
      {profile && (
        <AdviserBody tabs={tabs} scrollY={scrollY} {...openers}>
          <ProfileBlock profile={profile} onHonours={openHonours} />
        </AdviserBody>
      )}
      {profile?.name ? <ContactBar profile={profile} onPress={gotoClue} /> : null}
      <BottomSafeSpacer />
      <CallModal ref={contact} pageInfo={{ page: PAGE }} />
    </Page>
  );
}
