/*
 * Runs the detail page of one case. The route's id loads the record, and from it come the
 * sections, the further cases, the share data and the people to consult. Every way of consulting
 * goes through openClue, which is given a key of CONSULT_ENTRIES and a person, and clicks go
 * through postAnalyticsData. Until the record is there, texts fall back to '' and the parts that
 * need it are left out. The hooks run on every render whether or not there is a record, so none of
 * them may move behind a condition.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { useCasePages } from '#/cards/detail/useCasePages';
import { useCaseRows } from '#/cards/detail/useCaseRows';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { MarketingSlideUp } from '#/popups/missions/marketing/MarketingSlideUp';
import { useConsultantSlideUp } from '#/popups/missions/marketing/useConsultantSlideUp';
import { Popup } from '#/popups/prompts/feedback/Popup';
import { RatingModal } from '#/popups/prompts/rating/RatingModal';
import { useDetailVisit } from '#/popups/useDetailVisit';
import { ConsultantBar } from '#/ui/detail/ConsultantBar';
import { consultActions } from '#/ui/detail/consultActions';
import { DetailPage } from '#/ui/detail/DetailPage';
import { useConsult } from '#/ui/detail/useConsult';
import { useDetailRecord } from '#/ui/detail/useDetailRecord';
import { useQuickEntries } from '#/ui/detail/useQuickEntries';
import { useShareCaptures } from '#/ui/detail/useShareCaptures';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { SharePictureComposer } from '#/ui/pictures/SharePictureComposer';
import { Watermark } from '#/ui/pictures/Watermark';
import { useLasting } from '#/ui/useLasting';
import { AskBubble } from './AskBubble';
import type { CaseDetail } from './CaseDetail';
import { CaseShareCard } from './CaseShareCard';
import { hasTwoButtonFoot } from './caseRules';
import { caseSections } from './caseSections';
import { caseShare } from './caseShare';
import { CONSULT_ENTRIES } from './consultEntries';
import { ImageCaseModal } from './ImageCaseModal';
import type { SectionProps } from './SectionProps';
import { useOfferViewer } from './useOfferViewer';

/** `t` stands in every consult request for the code of its button. */
type CaseRouteParams = { id?: string; adviser_id?: string; t?: string };

/**
 * Declaration merging adds both route names to the app's RouteParams. Without it
 * ScreenProps<'case' | 'newcase'> would not type-check, and this one component takes either route.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    case: CaseRouteParams;
    newcase: CaseRouteParams;
  }
}

const page = PageNames.NewCase;
const ORIGIN = { chatSource: '全部专业列表底部页面', expertCode: '960023' };

export const NewCase = observer(function NewCase({
  route: { params },
}: ScreenProps<'case' | 'newcase'>) {
  const { adviser_id: adviserId, t, pageId: routePage } = params;
  // A string in every case, '' when the route has no id. The share note compares it strictly with
  // String(id_news), so a number here would fail to leave this case out of the other offers.
  const id = String(params.id ?? '');
  const userStore = useUserStore();
  const analytics = usePostAnalysisData(page, id);
  const { postAnalyticsData, setCurrentRef } = analytics;
  useEffect(() => setCurrentRef({ module_name: '录取详情' }), [setCurrentRef]);
  // The last callback takes the place and subject fields from the record and adds them to the
  // analytics reference. Whatever else the hook returns is spread into DetailPage, so `record` is
  // the only part this component handles itself.
  const { record: detail, ...loading } = useDetailRecord(
    id,
    () => api.getCaseDetailV2<CaseDetail>(id, adviserId),
    ({ ctry_news, id_univ, major_news, id_clss }) =>
      setCurrentRef({
        f_country: ctry_news ?? '',
        f_university: id_univ ?? '',
        f_major: major_news ?? '',
        f_classes: id_clss ?? '',
      }),
  );
  const title = detail?.title_news ?? '';
  const university = detail?.univ_name ?? '';
  const home = detail?.cuniv_news ?? '';
  // These can be two different people. The first booth adviser stands in the foot bar and the
  // marketing slide-up, the first check adviser in the viewer of the enlarged offer.
  const adviser = detail?.booth_adviser?.[0];
  const attached = detail?.check_advisers?.[0];
  const question = detail?.bottom_ask_tag?.name;

  const { openClue, modal } = useConsult({
    entries: CONSULT_ENTRIES,
    page,
    postAnalyticsData,
    channel: '1079201',
    scene: 'offer',
    sceneId: id,
    code: t,
  });
  const actions = consultActions((button_id) => postAnalyticsData({ button_id }), ORIGIN);
  // No query is passed before the record is there, since it needs the record's major. The result
  // is used in two places: `head` becomes the view of the last section, and `rows` go to
  // DetailPage. A consult from one of these rows passes on the row's own person, not this page's.
  const cases = useCaseRows(
    useCasePages(detail && { major_id: detail.major_news ?? '', from: 3, case_id: id }),
    {
      postAnalyticsData,
      onConsult: (own, isPortrait) => openClue(isPortrait ? 'casePortrait' : 'case', own),
    },
  );
  const viewer = useOfferViewer();
  const more = useQuickEntries(3, id, postAnalyticsData);
  // The first callback records the tap, the second builds the menu. The captures are spread after
  // caseShare's fields, so they win where the keys are the same. They rely on the `card` and
  // `picture` refs attached further down.
  const share = useShareCaptures(
    () => postAnalyticsData({ button_id: ClickTypes.ShareRt }),
    (captures) =>
      stores.appStore.showShareMenu(
        { ...caseShare(id, detail ?? {}), ...captures },
        { page, f_related_id: id },
      ),
  );

  useDetailVisit(
    detail && { type: 'case', id, schoolName: university, caseCollegeName: home },
    `${title} 案例详情页`,
  );
  // Used twice below: Popup is told only whether it is active, while MarketingSlideUp receives the
  // whole result.
  const slideUp = useConsultantSlideUp('CASE_VIEW_RECORD', detail?.id_univ);
  // Read once, when the page mounts. If the store's flag changes later, the rating prompt neither
  // appears on this page nor vanishes from it.
  const [isRatingDue] = useState(() => userStore.RatingModalVisible);

  // A dependency of the memo below, where a function that was new on each render would rebuild all
  // the sections each time.
  const enlarge = useLasting(viewer.open);
  // The sections are rebuilt only when one of the listed values changes, not on each render of
  // this observer. Anything new that the callback reads must join the list, or the sections would
  // keep an old value.
  const sections = useMemo(() => {
    if (!detail) return [];
    // The click is posted before the navigation starts, so it is recorded from this page.
    const go: SectionProps['go'] = (address, click) => {
      postAnalyticsData(click);
      newRouteTo(address);
    };
    // Despite its name, a true isBody picks the portrait entry. The two entries share a code and
    // differ in their text.
    const askTeacher = (isBody: boolean) =>
      openClue(isBody ? 'teacherPortrait' : 'teacher', detail.service_teacher?.[0]);
    return caseSections({ id, detail, go }, { askTeacher, enlarge, cases: cases.head });
  }, [id, detail, postAnalyticsData, openClue, enlarge, cases.head]);
  // The bubble and the bar in the viewer share this handler, so both report the entry 'viewer'.
  const askAttached = () => openClue('viewer', attached);

  // The foot needs the record and a user for whom showsConsultEntries holds. The picture composer
  // is mounted only with an offer image, the bubble only with both a person and a question. The
  // viewer is a child of this page and not a layer of its own, and `modal` is what shows the
  // consult that openClue starts, so it must stay rendered.
  return (
    <DetailPage
      {...loading}
      kind="case"
      id={id}
      page={page}
      routePage={routePage}
      analytics={analytics}
      scrolling={{ endBands: true }}
      title={title}
      actions={{ onPressShare: share.openShare, onPressMore: more.open }}
      sections={sections}
      rows={cases.rows}
      overlay={<Watermark path="orv-app/case/watermark.png" />}
      foot={
        detail &&
        showsConsultEntries(userStore.info) && (
          <>
            <ConsultantBar
              id={id}
              adviser={adviser}
              actions={actions}
              isOnDuty={hasTwoButtonFoot(detail)}
              onConsult={(isPortrait) => openClue(isPortrait ? 'footPortrait' : 'foot', adviser)}
            />
            <BottomSafeSpacer />
          </>
        )
      }
    >
      {detail && <CaseShareCard ref={share.card} detail={detail} />}
      {detail?.avatar_news ? (
        <SharePictureComposer
          ref={share.picture}
          type="case"
          name={title}
          images={[detail.avatar_news]}
        />
      ) : null}
      {modal}
      {more.sheet}
      {detail && (
        <Popup
          type="case"
          showPopup
          active={slideUp.active}
          postAnalyticsData={postAnalyticsData}
        />
      )}
      {viewer.isOpen && (
        <ImageCaseModal>
          {attached && question ? <AskBubble text={question} onPress={askAttached} /> : null}
          <ConsultantBar
            adviser={attached}
            actions={actions}
            isOnDuty={false}
            variant="overlay"
            onConsult={askAttached}
          />
        </ImageCaseModal>
      )}
      {adviser && (
        <MarketingSlideUp
          {...slideUp}
          type="case"
          datas={{ adviser, almaMater: home, applicationTarget: university }}
          gotoClue={() => openClue('slideUp', adviser)}
        />
      )}
      {isRatingDue && <RatingModal postAnalyticsData={postAnalyticsData} />}
    </DetailPage>
  );
});
