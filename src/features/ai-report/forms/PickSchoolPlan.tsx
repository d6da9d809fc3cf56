/*
 * Puts the form for a school plan below a carousel of admission cases, with the submit button
 * fixed at the foot. The screen sets up analytics, keyboard handling and background; Plan does the
 * work. It loads the case module and pre-fills the form side by side, then draws the fields in one
 * of two layouts, depending on whether a major is already known. Picks, typing and submit go
 * through useReportForm, and a finished report also completes the guide modal in the user store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { Keyboard, KeyboardAvoidingView, View } from 'react-native';
import { ProfileSaveNote } from '#/account/profile/ProfileSaveNote';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { adaptW, createAdaptiveStyleSheet, IS_IOS } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BookOpen, Bot, type Icon, School, ShieldCheck, SquarePen } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useLoaded } from '#/ui/page/useLoaded';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type CaseModule, CasePanel } from './CasePanel';
import { type Choice, GpaBox, Labelled, SelectBox } from './fields';
import { type FormParams, hasAiPickSchoolRouteParams } from './initData';
import { useReportForm } from './useReportForm';

/**
 * Serves as the header's text and as module_name in the report's analytics record, so a new
 * wording changes both.
 */
const TITLE = '专属选校规划';

/** The report form under the cases of students with a like background. */
export function PickSchoolPlan({ route }: ScreenProps<'pickschoolplan'>) {
  const { postAnalyticsData } = usePostAnalysisData(PageNames.PickSchoolPlan);
  useVisit(postAnalyticsData);
  return (
    // On Android the scroller makes room for the keyboard by itself.
    <KeyboardAvoidingView
      enabled={IS_IOS}
      behavior="padding"
      keyboardVerticalOffset={adaptW(20)}
      style={styles.page}
    >
      <LinearGradient colors={['#2538FF', '#5B9BFF', colors.page]} style={styles.sky} />
      <HeaderV2 title={TITLE} hiddenRight barStyle="light-content" style={styles.header} />
      <Plan params={route.params} post={postAnalyticsData} />
    </KeyboardAvoidingView>
  );
}

/**
 * Wraps an action for use as a press handler: the keyboard goes down first, then the picker opens
 * or the form is sent. Nothing is returned, so a promise from the action is not passed on.
 */
const withoutKeyboard = (action: () => void) => () => {
  Keyboard.dismiss();
  action();
};

/**
 * An observer, since the token, the form's values and its lock are read during render.
 */
const Plan = observer(function Plan({ params, post }: { params: FormParams; post: PostRecord }) {
  const userStore = useUserStore();
  const { form, toPickSchool, toPickMajor, submit } = useReportForm({
    missingGpa: '请补充成绩',
    from: 'plan',
    // Opening the picker and getting a report are posted under the same button id; the module_name
    // in the second is what tells them apart.
    onSchoolPicker: (related_id) => post({ button_id: ClickTypes.AiPickSchoolCheck, related_id }),
    // Runs for a report, not for a mere press of the button, so an attempt that fails validation
    // leaves the guide modal uncompleted.
    onReport(related_id) {
      post({ button_id: ClickTypes.AiPickSchoolCheck, related_id, module_name: TITLE });
      userStore.completeGuideModal();
    },
  });

  const isLoggedIn = Boolean(userStore.info?.token);
  // Loads what the case panel needs. The school name must be read after the await, because the
  // pre-fill is what puts it into the form; read earlier, it would still be empty on a first
  // visit.
  const { value: panel } = useLoaded(async () => {
    // Both run at once, and the slower one sets the waiting time. A guest sends no case request:
    // undefined takes its place in the array and ends up as an empty module. A rejection of either
    // one rejects the whole load.
    const [answer] = await Promise.all([
      isLoggedIn ? api.getCaseModule<CaseModule>() : undefined,
      form.prefill(params),
    ]);
    // An answer with another code, or without data, becomes {}, so the panel is drawn with its
    // fallback title and no cases, and the form stays usable.
    const module = (answer?.code === 0 && answer.data) || {};
    // The form's school comes first and the module's user_buniv_name fills in when that is empty.
    // The name is copied into the result here, so a school picked later doesn't by itself change
    // the panel's question.
    return { module, top_cust_school_name: form.values.cust_school_name || module.user_buniv_name };
  });
  // Waits only when there is something to pre-fill from, a login or route params; otherwise the
  // blank layout would show first and then change over. A guest without params gets the form at
  // once, with panel undefined, which spreads to no props and leaves CasePanel to its default
  // module.
  if (!panel && (isLoggedIn || hasAiPickSchoolRouteParams(params))) {
    return <LoadingView loadingStatus="loading" />;
  }

  // Decides on the major id in form.snapshot, not on the values shown in the fields. An empty id
  // gives the select boxes and the invitation to fill them in, any other the info cards and the
  // tip about matching.
  const hasSchool = form.snapshot.cust_major_id !== '';
  // The value and handler are built once for both layouts; the layouts add their own label and
  // placeholder.
  const school = { value: form.values.cust_school_name, onPress: withoutKeyboard(toPickSchool) };
  const major = { value: form.values.cust_major_name, onPress: withoutKeyboard(toPickMajor) };
  // The button stands outside the scroller and so stays in view. The scroller's own keyboard
  // insets are off because on iOS the KeyboardAvoidingView already adds the padding, and the two
  // together would make room twice.
  return (
    <>
      <FormScrollView
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.content}
      >
        <CasePanel {...panel} post={post} />
        <LinearGradient
          colors={['#E9F1FF', colors.white]}
          locations={[0, 0.25]}
          style={styles.panel}
        >
          <View style={styles.decoration} />
          <Text style={styles.title}>看看你的成绩能申请哪些海外名校？</Text>
          <View style={styles.tip}>
            <Bot size={adaptW(18)} color={colors.brand} />
            <Text style={styles.tipText}>
              {hasSchool
                ? '我们将根据您的本科背景，智能匹配最适合的院校方案'
                : '填写信息，1秒解锁你的选校方案'}
            </Text>
          </View>
          {hasSchool ? (
            <>
              <InfoCard icon={School} label="本科学校" placeholder="请选择本科学校" {...school} />
              <InfoCard icon={BookOpen} label="本科专业" placeholder="请选择本科专业" {...major} />
            </>
          ) : (
            <>
              <Labelled label="本科学校">
                <SelectBox placeholder="请输入学校名称" {...school} />
              </Labelled>
              <Labelled label="本科专业">
                <SelectBox placeholder="请输入专业名称" {...major} />
              </Labelled>
            </>
          )}
          <View style={styles.gpaHead}>
            <View style={styles.underline} />
            <Text style={styles.gpaTitle}>我的GPA成绩（百分制）</Text>
          </View>
          <GpaBox
            value={form.values.cust_gpa}
            placeholder="例如：85.5"
            onChangeText={form.typeGpa}
          />
          <View style={styles.privacy}>
            <Text style={styles.small}>用于核心算法精准匹配</Text>
            <View style={styles.badge}>
              <ShieldCheck size={adaptW(12)} color={colors.good} />
              <Text style={styles.badgeText}>严格保密</Text>
            </View>
          </View>
          <ProfileSaveNote read={form.checkedGuestInfo} />
        </LinearGradient>
      </FormScrollView>
      <View style={styles.foot}>
        <WideButton
          label="生成智能选校方案"
          isBusy={form.isLocked}
          onPress={withoutKeyboard(submit)}
        />
      </View>
      <BottomSafeSpacer />
    </>
  );
});

type InfoProps = Choice & { icon: Icon; label: string };

/**
 * icon is renamed to Picture because JSX takes a lower-case tag for a built-in element, not for a
 * variable. The pen is just a sign, as the whole row takes the tap. An empty value shows the
 * placeholder in a lighter style.
 */
const InfoCard = ({ icon: Picture, label, value, placeholder, onPress }: InfoProps) => (
  <Touchable onPress={onPress} style={styles.info}>
    <View style={styles.disc}>
      <Picture size={adaptW(18)} color={colors.brand} />
    </View>
    <View style={styles.infoTexts}>
      <Text style={styles.small}>{label}</Text>
      <Text numberOfLines={1} style={[styles.infoValue, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
    </View>
    <SquarePen size={adaptW(16)} color={colors.faint} />
  </Touchable>
);

/**
 * sky and underline are absolute, so they take no room, and both come before what they lie behind.
 * The sky's gradient ends in the page's own colour, which hides its lower edge.
 */
const styles = createAdaptiveStyleSheet({
  page: { flex: 1, backgroundColor: colors.page },
  sky: { position: 'absolute', top: 0, width: 375, height: 320 },
  header: { backgroundColor: 'transparent' },
  content: { paddingHorizontal: 14, paddingTop: 4, paddingBottom: 16 },
  panel: { marginTop: 12, padding: 16, borderRadius: 14 },
  decoration: {
    width: 28,
    height: 4,
    marginBottom: 8,
    borderRadius: 2,
    backgroundColor: '#2538FF',
  },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '700', color: colors.title },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginVertical: 12,
    paddingTop: 12,
    borderTopWidth: 0.5,
    borderTopColor: '#D5DFF0',
  },
  tipText: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.text },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 10,
    padding: 10,
    paddingRight: 14,
    borderRadius: 8,
    backgroundColor: '#F3F6FB',
  },
  disc: {
    width: 36,
    height: 36,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  infoTexts: { flex: 1, marginHorizontal: 10 },
  infoValue: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  placeholder: { fontWeight: '400', color: colors.faint },
  small: { fontSize: 12, lineHeight: 17, color: colors.faint },
  gpaHead: { marginTop: 4, marginBottom: 8 },
  gpaTitle: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 92,
    height: 7,
    borderRadius: 4,
    backgroundColor: '#D6E4FF',
  },
  privacy: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8, marginBottom: 14 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: '#E6F7EF',
  },
  badgeText: { fontSize: 11, lineHeight: 18, color: colors.good },
  foot: { paddingHorizontal: 14, paddingVertical: 9, backgroundColor: colors.white },
});
