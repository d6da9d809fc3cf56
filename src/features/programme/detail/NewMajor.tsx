/*
 * Puts together the detail page of a programme. The id from the route loads the record, and from
 * it come the sections, the rows of similar cases, the share pictures and the details for
 * analytics. All hooks run from the first render on, so each has to cope with a record that is not
 * there yet. Consulting goes through one openClue, handed to sections, cases, footer and slide-up,
 * and DetailPage receives the finished parts.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { useCasePages } from '#/cards/detail/useCasePages';
import { useCaseRows } from '#/cards/detail/useCaseRows';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { GuidePopup } from '#/popups/guides/GuidePopup';
import { MarketingSlideUp } from '#/popups/missions/marketing/MarketingSlideUp';
import { useConsultantSlideUp } from '#/popups/missions/marketing/useConsultantSlideUp';
import { useReadProgramme } from '#/popups/overlays/batchFollow/useReadProgramme';
import { RatingModal } from '#/popups/prompts/rating/RatingModal';
import { useDetailVisit } from '#/popups/useDetailVisit';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { DetailPage } from '#/ui/detail/DetailPage';
import { useConsult } from '#/ui/detail/useConsult';
import { useDetailRecord } from '#/ui/detail/useDetailRecord';
import { useHeaderFollow } from '#/ui/detail/useHeaderFollow';
import { useQuickEntries } from '#/ui/detail/useQuickEntries';
import { SharePictureComposer } from '#/ui/pictures/SharePictureComposer';
import { majorCache } from '../majorCache';
import { PROGRAMME_CONSULT, programmeFooter } from '../programmeFooter';
import { CONSULT_ENTRIES } from './consultEntries';
import { ProgrammeShareCard } from './ProgrammeShareCard';
import { OFFICER_SECTION, programmeSections } from './programmeSections';
import { programmeTitle } from './programmeTexts';
import { saveHistory } from './saveHistory';
import { useProgrammeExtras } from './useProgrammeExtras';
import { useProgrammeShare } from './useProgrammeShare';

/** With `is_admission` the page opens at what the admissions officer says. */
type Params = { id?: string; is_admission?: string };

/**
 * Adds both routes to the shared RouteParams by declaration merging, which is what lets
 * ScreenProps accept their names below.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    major: Params;
    newmajor: Params;
  }
}

const page = PageNames.NewMajor;
/**
 * Kept outside the component so that DetailPage gets the same object at every render.
 */
const SCROLLING = { title: { on: 96, off: 64 }, pause: 200, endBands: true };
/** From the screen's right edge to the middle of the follow button. */
const FOLLOW_BUTTON = 178;

export const NewMajor = observer(function NewMajor({
  route: { params },
}: ScreenProps<'major' | 'newmajor'>) {
  // A missing id becomes an empty text, which saves no history and hides the footer.
  const id = String(params.id ?? '');
  // Route parameters may arrive as texts, where '0' and 'false' would count as true. So '1' opens
  // the page at the officer's section, while '0', 'false', a blank or a missing value do not.
  const isAdmission = !['', '0', 'false'].includes(String(params.is_admission ?? ''));
  const userStore = useUserStore();
  const isConsulted = showsConsultEntries(userStore.info);
  const analytics = usePostAnalysisData(page, id);
  const { postAnalyticsData } = analytics;

  // The record is taken out as info, and whatever else the hook returns is spread into DetailPage.
  // The callback gives analytics the country, school and class of the programme, with blanks for
  // those that are missing.
  const { record: info, ...loading } = useDetailRecord(id, majorCache.detail, ({ base, school }) =>
    analytics.setCurrentRef({
      f_country: base?.country_id ?? '',
      f_university: school?.id ?? '',
      f_major: id,
      f_classes: base?.major_detail_id ?? '',
    }),
  );
  const extras = useProgrammeExtras(id, info);
  // Saves the visit for guests alone. It depends on the id and reads the token straight from the
  // store, so logging in or out on the page does not run it again.
  useEffect(() => {
    if (id && !stores.userStore.info?.token) void saveHistory(id);
  }, [id]);

  const { base, school, booth_adviser } = info ?? {};
  const adviser = booth_adviser?.[0];
  const name = base?.major_cname ?? '';
  // These use || and not ??, so an empty text falls through to the next name too.
  const schoolName = school?.univ_name || base?.school_name || '';
  // Differs from name, which stays blank without a major_cname: the title, the footer and the
  // guide use name, the record of the visit uses this one.
  const majorName = name || base?.major_detail_name || '';

  const { openClue, modal } = useConsult({
    ...PROGRAMME_CONSULT,
    entries: CONSULT_ENTRIES,
    page,
    postAnalyticsData,
    sceneId: id,
    guard: 2000,
  });
  // No cases are asked for until the record is there, as the argument is undefined before that.
  const cases = useCaseRows(useCasePages(info && { major_id: id, from: 2 }), {
    notice: '暂无当前专业案例，为您推荐同地区相似案例',
    postAnalyticsData,
    // A case brings its own adviser, so the consultation goes to that one and not to the page's
    // first adviser.
    onConsult: (own, isPortrait) => openClue(isPortrait ? 'casePortrait' : 'case', own),
  });
  // Rebuilt when one of these values changes identity. Anything new that the sections read must
  // join the list, or they will show old data.
  const sections = useMemo(
    () =>
      info ? programmeSections({ id, info, postAnalyticsData, openClue }, extras, cases.head) : [],
    [id, info, postAnalyticsData, openClue, extras, cases.head],
  );
  const follow = useHeaderFollow();
  const more = useQuickEntries(2, id, postAnalyticsData);
  const share = useProgrammeShare(id, info ?? {}, postAnalyticsData);
  // A guest is sent to the login with the address of the comparison as redirectUrl; a user with a
  // token goes there directly. The tap is reported in both cases.
  const compare = () => {
    postAnalyticsData({ button_id: ClickTypes.MajorPk, related_id: id });
    const redirectUrl = addressTo('pk', { ids: id });
    const login = addressTo('login', { module_tag: 20, redirectUrl });
    newRouteTo(userStore.info?.token ? redirectUrl : login);
  };

  useDetailVisit(info && { type: 'major', id, schoolName, majorName }, `${majorName} 专业详情页`);
  // Blank names are filtered out before joining, so a programme without a school name has no
  // leading hyphen.
  const onInteract = useReadProgramme(
    info && {
      id,
      name: [schoolName, name].filter(Boolean).join('-'),
      icon: school?.imageurl ?? undefined,
      qsRank: school?.qs ?? undefined,
      isFollow: follow.isFollowed,
    },
  );
  const slideUp = useConsultantSlideUp('MAJOR_VIEW_RECORD', base?.major_detail_id);
  // Read once, when the page mounts. Should the store's flag change while the page is open, the
  // modal neither appears nor vanishes because of it.
  const [isRatingDue] = useState(() => userStore.RatingModalVisible);

  // The footer and the follow button depend on isConsulted, and the footer also needs an id. The
  // guide points at the follow button by a fixed distance from the right and waits for the
  // school's picture and the name. The share card and the composer are mounted with the record, so
  // their refs are empty before that. The slide-up needs an adviser to talk about.
  return (
    <DetailPage
      routePage={params.pageId}
      openAt={isAdmission ? OFFICER_SECTION : undefined}
      {...loading}
      kind="major"
      id={id}
      page={page}
      analytics={analytics}
      scrolling={SCROLLING}
      recordsTabs
      onInteract={onInteract}
      title={name}
      isOverMedia={Boolean(info?.top_video?.list?.length)}
      actions={{
        ...follow.header,
        hasFollow: isConsulted,
        onPressPk: compare,
        onPressShare: share.openShare,
        showWxIcon: share.showWxIcon,
        onPressMore: more.open,
      }}
      sections={sections}
      rows={cases.rows}
      foot={
        isConsulted &&
        id !== '' && (
          <DetailFooter
            {...follow.footer}
            {...programmeFooter(id, {
              countryId: base?.country_id,
              school: school?.univ_name,
              name,
            })}
            pageData={{ pageId: page, f_related_id: id }}
            adviseDatas={booth_adviser}
            gotoClue={(isPortrait) => openClue(isPortrait ? 'footPortrait' : 'foot', adviser)}
          />
        )
      }
    >
      {Boolean(school?.imageurl && name) && (
        <GuidePopup
          right={FOLLOW_BUTTON}
          isCollect={follow.isFollowed}
          postAnalyticsData={postAnalyticsData}
        />
      )}
      {info && (
        <>
          <ProgrammeShareCard ref={share.card} info={info} showsFee={isConsulted} />
          <SharePictureComposer
            ref={share.picture}
            name={programmeTitle(info)}
            images={info.share_imgs}
          />
        </>
      )}
      {modal}
      {more.sheet}
      {adviser && (
        <MarketingSlideUp
          {...slideUp}
          type="major"
          datas={{
            adviser,
            almaMater: userStore.preference?.college_name ?? '',
            applicationTarget: base?.major_detail_name ?? '',
          }}
          gotoClue={() => openClue('slideUp', adviser)}
        />
      )}
      {isRatingDue && <RatingModal postAnalyticsData={postAnalyticsData} />}
    </DetailPage>
  );
});
