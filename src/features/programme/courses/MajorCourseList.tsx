/*
 * The screen for all courses of one programme. It loads the courses and the programme's detail by
 * id and shows a status page until the courses are there; the detail may arrive later and fills
 * gaps. The filtered list is then drawn with `Bars` over it, which holds the header, sharing and
 * the advisers' footer. Both parts get the same records and the same function for analytics.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import type { ScreenProps } from '#/navigation/screenProps';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useConsult } from '#/ui/detail/useConsult';
import { useShareCaptures } from '#/ui/detail/useShareCaptures';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { statusOf } from '#/ui/loading/statusOf';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { useMajorCourseListQuery, useMajorDetailQuery } from '../majorCache';
import { PROGRAMME_CONSULT, programmeFooter } from '../programmeFooter';
import type { MajorCourseData, MajorInfo } from '../records';
import { CourseListHeader } from './CourseListHeader';
import { CourseShareCard } from './CourseShareCard';
import { FilteredCourses } from './FilteredCourses';

declare module '#/navigation/screenProps' {
  // Adds this route to the shared `RouteParams`, which is what gives `ScreenProps<'majorcourse'>`
  // its params.
  interface RouteParams {
    /** `direction` and `type` are chosen at first. */
    majorcourse: { id?: string; direction?: string; type?: string };
  }
}

const page = PageNames.MajorCourseList;
/**
 * The keys are the names that `openClue` is called with below, so they have to be renamed
 * together.
 */
const ENTRIES = {
  portrait: { name: '专业课程列表底部打开获客助手:点击顾问头像打开', code: 1041, withBooth: true },
  button: { name: '专业课程列表底部打开获客助手', code: 1042, withBooth: true },
};

/** All courses of a programme. */
export function MajorCourseList({ route }: ScreenProps<'majorcourse'>) {
  const { direction, type } = route.params;
  // A missing id becomes an empty string, which shows the error page and makes a refresh do
  // nothing.
  const id = String(route.params.id ?? '');
  const courses = useMajorCourseListQuery(id);
  const detail = useMajorDetailQuery(id);

  const { postAnalyticsData } = usePostAnalysisData(page, id);
  // The effect below runs once per mount, yet through this it calls the latest
  // `postAnalyticsData`. Without it the record on leaving would use the function of the first
  // render.
  const record = useEffectEvent(postAnalyticsData);
  // The cleanup records the back click at unmount, however the screen was left.
  useEffect(() => {
    record({ type: EventTypes.PageEvent });
    return () => record({ button_id: ClickTypes.BackBtn });
  }, []);

  // The test is on the data and not on the status, so courses that are present stay on screen
  // whatever the query is doing.
  if (!courses.data) {
    const refresh = () => id && void Promise.all([courses.refetch(), detail.refetch()]);
    return (
      <Page
        header={<HeaderV2 hiddenRight />}
        status={id ? statusOf(courses) : 'error'}
        onRefresh={refresh}
      />
    );
  }
  const known = { course: courses.data, detail: detail.data, postAnalyticsData };
  // Another id mounts everything anew. Another direction or type does so for the list alone, which
  // reads `first` just once, and leaves the bars in place.
  return (
    <View key={id} style={styles.page}>
      <FilteredCourses key={`${direction} ${type}`} {...known} first={{ direction, type }} />
      <Bars id={id} {...known} />
    </View>
  );
}

type Props = {
  id: string;
  course: MajorCourseData;
  detail?: MajorInfo | null;
  postAnalyticsData: PostRecord;
};

/** What lies over the list's head and foot. The programme's record fills in what that of the courses lacks. */
const Bars = observer(function Bars({ id, course, detail, postAnalyticsData }: Props) {
  const appStore = useAppStore();
  // Read inside `observer`, apart from the screen, so a change in the store need not draw the
  // course list again.
  const { info, new_badge } = useUserStore();
  // `||` goes field by field and passes over empty strings too, so a school without a name in the
  // course record still gets the one from the detail.
  const school = course.school?.univ_name || detail?.school?.univ_name || '';
  const logo = course.school?.imageurl || detail?.school?.imageurl || '';
  const name = course.base?.major_cname || detail?.base?.major_cname || '';
  const countryId = course.base?.country_id || detail?.base?.country_id;
  // An empty list of advisers in the detail counts as none, and the course record's list is used.
  const advisers = detail?.booth_adviser?.length ? detail.booth_adviser : course.booth_adviser;

  // The first callback records the share and the second opens it with what it is handed. Without a
  // `shareWxMinIcon` the spread adds nothing, so the key is absent from the params.
  const { card, openShare } = useShareCaptures(
    () => postAnalyticsData({ button_id: ClickTypes.ShareRt, module_name: '课程列表-分享' }),
    ({ shareWxMinIcon }) => {
      // `?? {}` lets this work before the detail has arrived. With no `school` but a `school_name`
      // of "A", and a `name` of "B", the title is "AB课程设置".
      const { school_name, major_detail_name } = detail?.base ?? {};
      const title = `${school || school_name || ''}${name || major_detail_name || ''}课程设置`;
      const params = {
        shareTitle: title,
        shareText: title,
        shareIcon: logo,
        shareLink: `${ShareUrlPrefix()}/majr/${id}`,
        shareWXMinPath: `/subCollege/major/course-list?id_majr=${id}`,
        ...(shareWxMinIcon && { shareWxMinIcon }),
      };
      void appStore.share(ShareChannel.miniProgram, params, { page, f_related_id: id });
    },
  );
  const { openClue, modal } = useConsult({
    ...PROGRAMME_CONSULT,
    entries: ENTRIES,
    page,
    postAnalyticsData,
    sceneId: id,
    click: ClickTypes.MajorCourseConsult,
    guard: 600,
    since: 'press',
  });
  const goBack = useGoBack();
  // Returns a handler and does not run the action itself. The keyboard is sent away first, so it
  // is not left over what opens next.
  const withoutKeyboard = (action: () => void) => () => {
    Keyboard.dismiss();
    action();
  };

  // The share card is always rendered, as `card` needs a mounted picture to point to. The footer
  // opens the consultation with the first adviser, or with undefined when there is no list.
  return (
    <>
      <CourseListHeader
        onBack={withoutKeyboard(goBack)}
        onShare={openShare}
        onMore={withoutKeyboard(() => appStore.openTopMenu(true, { page }))}
        showNewBadge={Boolean(new_badge)}
      />
      {showsConsultEntries(info) && (
        <View style={styles.foot}>
          <DetailFooter
            {...programmeFooter(id, { countryId, school, name })}
            pageData={{ pageId: page, f_related_id: id, module_name: '课程列表底部-顾问咨询' }}
            adviseDatas={advisers}
            gotoClue={(isPortrait) => openClue(isPortrait ? 'portrait' : 'button', advisers?.[0])}
          />
        </View>
      )}
      <CourseShareCard ref={card} majorName={name} schoolName={school} schoolLogo={logo} />
      {modal}
    </>
  );
});

/**
 * The footer lies over the list, whose bottom padding of `adaptW(100)` lets the last card scroll
 * clear of the edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
