/*
 * Puts together the page of one university. A single answer from loadUniversity feeds the title,
 * the sections, the case list, the footer, the sharing and the popups; until it arrives the hooks
 * run on null, undefined or empty values, so their order never changes. Consulting from the
 * footer, the cases or the bubble goes through openClue, which is given a key of CONSULT_ENTRIES.
 * DetailPage receives all the parts and lays them out.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useMemo } from 'react';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { useCasePages } from '#/cards/detail/useCasePages';
import { useCaseRows } from '#/cards/detail/useCaseRows';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import type { ScreenProps } from '#/navigation/screenProps';
import { GuidePopup } from '#/popups/guides/GuidePopup';
import { useDetailVisit } from '#/popups/useDetailVisit';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { DetailPage } from '#/ui/detail/DetailPage';
import { studyGroupOf } from '#/ui/detail/followRules';
import { useConsult } from '#/ui/detail/useConsult';
import { useHeaderFollow } from '#/ui/detail/useHeaderFollow';
import { useQuickEntries } from '#/ui/detail/useQuickEntries';
import { useShareCaptures } from '#/ui/detail/useShareCaptures';
import { useAnswer } from '#/ui/page/useAnswer';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import { SharePictureComposer } from '#/ui/pictures/SharePictureComposer';
import { loadUniversity } from './loadUniversity';
import { RankBubble } from './RankBubble';
import { ShareCardContent } from './ShareCardContent';
import { sectionsOf } from './sectionsOf';
import { shareParams } from './shareTexts';

type Params = {
  id?: string;
  /** The section at which the page opens. */
  anchor?: string;
};

/**
 * Declaration merging adds both route names to the shared RouteParams, which lets ScreenProps
 * below accept them with the same Params.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    univ: Params;
    newuniv: Params;
  }
}

type Props = ScreenProps<'univ' | 'newuniv'>;

const page = PageNames.NewUniv;

/**
 * The keys are the names passed to openClue, so a key renamed here must be renamed there too. The
 * portrait keys tell a press on the consultant's picture from a press on the button.
 */
const CONSULT_ENTRIES = {
  foot: { name: '学校详情页底部打开获客助手', code: 1030, withBooth: true },
  footPortrait: {
    name: '学校详情页底部打开获客助手:点击顾问头像打开',
    code: 1029,
    withBooth: true,
  },
  case: { name: '学校详情页成功案例中打开获客助手', code: 1005 },
  casePortrait: { name: '学校详情页成功案例中打开获客助手:点击顾问头像打开', code: 1004 },
  bubble: { name: '学校详情页底部气泡打开获客助手', code: 1037 },
};

/** From the screen's right edge to the middle of the follow button. */
const FOLLOW_BUTTON = 146;

export const NewUniv = observer(function NewUniv({ route: { params } }: Props) {
  // Without an id in the address the page works with an empty text, so that the hooks below still
  // get a string.
  const { id = '', anchor, pageId, wxPath } = params;
  const analytics = usePostAnalysisData(page, id);
  const { postAnalyticsData, setCurrentRef } = analytics;
  const pageInfo = { page, f_related_id: id };
  const isUnflagged = showsConsultEntries(useUserStore().info);

  const { status, data, reload } = useAnswer(id, loadUniversity, { onFail: toast.error });
  const baseInfo = data?.baseInfo;
  const name = baseInfo?.univ_name ?? '';
  const logo = baseInfo?.imageurl ?? '';
  const adviser = baseInfo?.booth_adviser?.[0];
  const country_id = baseInfo?.country_id ?? undefined;
  // Layout effects run before the ordinary effects of the same commit, so the country is in place
  // by then. It is first set empty and again once the answer brings a country_id.
  useLayoutEffect(
    () => setCurrentRef({ f_country: country_id ?? '' }),
    [setCurrentRef, country_id],
  );
  // Stays null until the university is there, since the visit needs its name and logo.
  useDetailVisit(
    baseInfo ? { type: 'univ', id, schoolName: name, schoolLogo: logo } : null,
    `${name} 学校详情页`,
  );

  const follow = useHeaderFollow();
  const more = useQuickEntries(1, id, postAnalyticsData);
  const share = useShareCaptures(
    () => postAnalyticsData({ button_id: ClickTypes.ShareRt }),
    (captures) => {
      // shareParams reads both the university and its majors, so captures that come before the
      // answer are dropped.
      if (!data) return;
      const params = shareParams(data.baseInfo, data.majors, { id, wxPath });
      stores.appStore.showShareMenu({ ...params, ...captures }, pageInfo);
    },
  );
  const { openClue, modal } = useConsult({
    entries: CONSULT_ENTRIES,
    page,
    postAnalyticsData,
    channel: '1079204',
    scene: 'university',
    sceneId: id,
  });
  // The query is null until the university has loaded. The first cases come from that same answer
  // and are passed in with it.
  const caseList = useCasePages(data ? { univ_id: id, from: 1 } : null, data?.firstCases);
  const cases = useCaseRows(caseList, {
    notice: '暂无当前学校案例，为您推荐同地区相似案例',
    postAnalyticsData,
    // A case hands over its own consultant, whereas the footer and the bubble use the first of the
    // university's advisers.
    onConsult: (theirs, isPortrait) => openClue(isPortrait ? 'casePortrait' : 'case', theirs),
  });
  // The memo keeps the same sections array while the answer, the id, the analytics function and
  // the cases' head stay the same.
  const sections = useMemo(
    () => (data ? sectionsOf(data, { id, postAnalyticsData, casesHead: cases.head }) : []),
    [data, id, postAnalyticsData, cases.head],
  );

  // The footer needs both a user accepted by showsConsultEntries and a loaded university, because
  // it reads the advisers from baseInfo.
  const foot = isUnflagged && baseInfo && (
    <DetailFooter
      {...follow.footer}
      cid={id}
      collectType={CollectionType.海外院校}
      pageData={{ pageId: page, f_related_id: id }}
      chatInfo={studyGroupOf(country_id)}
      chatDataMsg={
        name ? `你好，我对${name}感兴趣，想咨询更多关于这个学校的留学申请信息` : undefined
      }
      isAbTest
      adviseDatas={baseInfo.booth_adviser}
      gotoClue={(isPortrait) => openClue(isPortrait ? 'footPortrait' : 'foot', adviser)}
    />
  );

  // Number(anchor) || undefined makes a missing, non-numeric or "0" anchor undefined, while "3"
  // opens at 3. The guide waits for a name and a logo, and the bubble until the case list is no
  // longer loading, as it is given the number of cases.
  return (
    <DetailPage
      kind="school"
      id={id}
      page={page}
      routePage={pageId}
      analytics={analytics}
      status={status}
      onRefresh={reload}
      sections={sections}
      rows={cases.rows}
      scrolling={{ endBands: true }}
      openAt={Number(anchor) || undefined}
      title={name}
      isOverMedia={Boolean(baseInfo?.attaches?.list?.length)}
      actions={{
        ...follow.header,
        hasFollow: isUnflagged,
        onPressShare: share.openShare,
        onPressMore: more.open,
      }}
      foot={foot}
    >
      {isUnflagged && name !== '' && logo !== '' && (
        <GuidePopup
          right={FOLLOW_BUTTON}
          isCollect={follow.isFollowed}
          postAnalyticsData={postAnalyticsData}
        />
      )}
      {baseInfo && caseList.status !== 'loading' && (
        <RankBubble
          id={id}
          baseInfo={baseInfo}
          caseCount={caseList.items.length}
          onPress={() => openClue('bubble', adviser)}
        />
      )}
      {baseInfo && (
        <>
          <MiniProgramShareCard ref={share.card}>
            <ShareCardContent baseInfo={baseInfo} />
          </MiniProgramShareCard>
          <SharePictureComposer ref={share.picture} name={name} images={baseInfo.share_imgs} />
        </>
      )}
      {more.sheet}
      {modal}
    </DetailPage>
  );
});
