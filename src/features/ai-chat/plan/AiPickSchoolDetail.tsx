/*
 * Shows the plan that belongs to one dialog, with its header, body, footer, explanation sheet and
 * poster. A PlanPage holds the plan and its loading status and a ReasonSheet holds what is
 * explained, and both are created once per mounted screen and handed to the children. The page
 * loads on focus, and the children report taps back through callbacks that record the click and
 * then share, navigate or open the sheet. The outer component reads the id from the route and keys
 * the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, createAdaptiveStyleSheet, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { openContactLink } from '#/ui/detail/openContactLink';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { ChevronLeft } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useGoBack } from '#/ui/page/useGoBack';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { useReport } from '#/ui/share/report/useReport';
import { colors } from '#/ui/theme';
import { ExplainModal } from '../reason/ExplainModal';
import { ReasonSheet } from '../reason/ReasonSheet';
import type { ChoiceItem, Id } from '../records';
import { useVisitKey } from '../useVisitKey';
import { useVisitRecords } from '../useVisitRecords';
import { PlanBody } from './PlanBody';
import { PlanFooter } from './PlanFooter';
import { PlanGround } from './PlanGround';
import { PlanPage } from './PlanPage';
import { PlanPoster } from './PlanPoster';

/**
 * Written without a leading slash, as the report takes it. The share path adds the slash itself.
 */
const MINI_PROGRAM_PAGE = 'subCollege/aipickschool/detail';
/** By this the mini-program knows who came through a poster. */
const POSTER_CODE = 10900079999;
const CONTACT = 17;

const PlanScreen = observer(function PlanScreen({ dialogId }: { dialogId: Id }) {
  const records = useVisitRecords(PageNames.AiPickSchoolDetail, dialogId);
  const { postAnalyticsData } = records;
  // The initialiser runs on mount only, so a new dialogId alone would leave the old dialog's page
  // and sheet in place. Another dialog therefore needs a new key on PlanScreen.
  const [page] = useState(() => new PlanPage(dialogId));
  const [sheet] = useState(() => new ReasonSheet(dialogId));
  // Loads on each focus, so coming back from another screen refreshes the plan. The useCallback is
  // required, or the effect would run again after every render while focused, and void keeps the
  // promise from being returned where a cleanup function is expected.
  useFocusEffect(useCallback(() => void page.init(), [page]));
  const goBack = useGoBack();

  // Reads the tab at the moment of the click, so the record names the tab the student is on then.
  const record = (button_id: number) =>
    postAnalyticsData({ button_id, module_name: page.tab.label });
  // The scene is a query string that ties a poster to its dialog and user: dialog 12 saved by
  // guest 34 gives id=12&t=10900079999&u=34. Without user info the u stays empty.
  const report = useReport({
    page: MINI_PROGRAM_PAGE,
    scene: `id=${dialogId}&t=${POSTER_CODE}&u=${stores.userStore.info?.id_guest ?? ''}`,
    record,
  });
  const shareWx = () => {
    record(ClickTypes.ShareWx);
    stores.appStore.share(
      ShareChannel.miniProgram,
      {
        shareTitle: '星澜智能选校',
        shareWxMinIcon: contentUrl('orv-app/ai/ai-share-logo.png'),
        shareWXMinPath: `/${MINI_PROGRAM_PAGE}?id=${dialogId}`,
      },
      { page: PageNames.AiPickSchoolDetail, f_related_id: dialogId },
    );
  };
  const onGoAdd = () => {
    // A link that was not opened is not recorded as a joined chat.
    if (!openContactLink(CONTACT)) return;
    postAnalyticsData({
      button_id: ClickTypes.JoinGropChat,
      module_name: '选校方案底部客服咨询添加微信',
    });
  };
  // What a tap on a card does depends on an A/B test. Only group b goes to the major's page, while
  // any other value, or none, opens the sheet. The button id is chosen by the same flag, so the
  // record matches what happened. The sheet gets a copy of the entry with major_cname put in as
  // major_name. The callback keeps its identity as long as sheet and postAnalyticsData do.
  const onHandleCard = useCallback(
    (entry: ChoiceItem) => {
      const leadsToPage = stores.appStore.abtest.ai_choose_univ === 'b';
      const button_id = leadsToPage ? ClickTypes.MajorDetail : ClickTypes.OpenSuggestModal;
      postAnalyticsData({ button_id, related_id: entry.major_id });
      if (leadsToPage) newRouteTo(addressTo('major', { id: entry.major_id }));
      else void sheet.open({ ...entry, major_name: entry.major_cname });
    },
    [sheet, postAnalyticsData],
  );

  // PlanGround comes before the header so that it is drawn behind it. The footer needs at least
  // one choice, as there is otherwise nothing to share or download. The modal and the poster stand
  // outside LoadingView, so its loading state does not decide whether they are rendered.
  return (
    <View style={[styles.page, { paddingTop: HEIGHT_STATUSBAR }]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <PlanGround synopsis={page.synopsis} width={WIDTH} />
      <View style={styles.header}>
        <HeaderButton label="返回" onPress={goBack} style={styles.back}>
          <ChevronLeft size={28} strokeWidth={1.75} color={colors.white} />
        </HeaderButton>
        <SizedPicture
          source="orv-app/ai/detail_header.png"
          alt="我的选校方案"
          width={adaptW(173)}
          height={adaptW(36)}
        />
      </View>
      <LoadingView loadingStatus={page.status} onRefresh={page.init}>
        <PlanBody page={page} records={records} onHandleCard={onHandleCard} />
        {page.plan.myChoiceList.length > 0 && (
          <PlanFooter
            page={page}
            onShare={shareWx}
            onDownload={report.toDownload}
            onConsult={onGoAdd}
          />
        )}
      </LoadingView>
      <ExplainModal type="detail" sheet={sheet} plan={page.plan} />
      <PlanPoster page={page} report={report} />
    </View>
  );
});

/** A dialog's plan: to look through, thin out, compare, share and save. */
export const AiPickSchoolDetail = observer(function AiPickSchoolDetail({
  route,
}: ScreenProps<'aipickdetail'>) {
  // A route without an id gives an empty one, so dialogId is always defined.
  const { id = '' } = route.params;
  return <PlanScreen key={useVisitKey(id)} dialogId={id} />;
});

/**
 * The back button is positioned absolutely so that it takes no room in the header and the title
 * picture stays centred on the full width.
 */
const styles = createAdaptiveStyleSheet({
  page: { flex: 1, backgroundColor: '#F7F7F7' },
  header: { height: 36, marginVertical: 4, justifyContent: 'center', alignItems: 'center' },
  back: { position: 'absolute', left: 0, paddingHorizontal: 10 },
});
