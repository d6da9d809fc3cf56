/*
 * Lays out the form for the student's school, major, target regions, directions and GPA. The
 * screen component draws the backdrop and header and owns the scroll offset, which the form writes
 * and the header's colour follows. The form holds no answers itself: useStudyForm supplies them,
 * and the rows, pickers and sheets send back changes or open one another. Opened from a report, it
 * leaves out regions and directions, and useStudyForm checks and saves without them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { usePostAnalysisData } from '#/api/analytics';
import {
  adaptW,
  createAdaptiveStyleSheet,
  HEIGHT,
  HEIGHT_HEADER,
  WIDTH,
} from '#/core/device/layout';
import { openMajorPicker, openSchoolPicker } from '#/navigation/schoolMajorPick';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { WheelSheet } from '#/ui/dialogs/WheelSheet';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';
import { COLLEGE_TYPES, collegeTypeOf } from '../collegeTypes';
import { DirectionSheet } from '../DirectionSheet';
import { AreaChoice } from './AreaChoice';
import { useRoomForKeyboard } from './useRoomForKeyboard';
import { useStudyForm } from './useStudyForm';

/**
 * Adds this route's parameters to the shared RouteParams interface by declaration merging, which
 * is how ScreenProps<'preferencesetv2'> can name the route.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** From "report" only the background is asked for. */
    preferencesetv2: { from?: string };
  }
}

const PICKER = 'searchschoolmajorscenter';
/**
 * The picture is centred, so this leaves adaptW(20) free on either side. Its height is 0.481 of
 * the width: 335 wide gives about 161 high.
 */
const ART_WIDTH = WIDTH - adaptW(40);
/**
 * Scroll distance past which the header gets a solid ground; at exactly 20 it is still clear, at
 * 21 it is white.
 */
const WHITE_FROM = 20;

/**
 * The names given to Mark and Value are file names in this folder: "bg" gives
 * orv-app/preferenceSettingV2/bg.png.
 */
const pathOf = (name: string) => `orv-app/preferenceSettingV2/${name}.png`;

/** The student's background and targets, which recommendations all over the app follow. */
export function PreferenceSettingV2({ route: { params } }: ScreenProps<'preferencesetv2'>) {
  // The same record serves the visit here and the submit event that useStudyForm posts.
  const { postAnalyticsData } = usePostAnalysisData(params.pageId);
  useVisit(postAnalyticsData);
  // A shared value rather than state, so scrolling restyles the header without rendering the form
  // again. useRoomForKeyboard also reads it to learn where the student was.
  const offset = useSharedValue(0);
  // Comes last in the header's style list, so it overrides the transparent `clear`. The colour for
  // the top is white with zero alpha.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: offset.get() > WHITE_FROM ? colors.white : '#FFFFFF00',
  }));
  // Order matters: the backdrop and header are both absolute, so the backdrop must come first to
  // lie under the form, and the header last to lie over it.
  return (
    <View style={styles.page}>
      <SizedPicture
        source={pathOf('bg')}
        width={WIDTH}
        height={HEIGHT}
        contentFit="fill"
        style={styles.atTop}
      />
      <Form isReport={params.from === 'report'} offset={offset} post={postAnalyticsData} />
      <HeaderV2 title="Orvane留学" hiddenRight style={[styles.atTop, styles.clear, ground]} />
    </View>
  );
}

/**
 * `offset` is handed down instead of being made in Form, because the header beside Form needs it
 * too.
 */
type FormProps = { isReport: boolean; offset: SharedValue<number>; post: PostRecord };

/**
 * An observer because useStudyForm reads the user store, so that a new token renders the form
 * again.
 */
const Form = observer(function Form({ isReport, offset, post }: FormProps) {
  const { form, change, answer, hasFailed, reload, submit } = useStudyForm(isReport, post);
  // On web the hook returns only `room`, so the ref and the handlers taken from it below are
  // undefined and the props are simply unset.
  const keyboard = useRoomForKeyboard(offset);
  // One state for both sheets, so that at most one of them is open.
  const [sheet, setSheet] = useState<'type' | 'directions'>();
  const closeSheet = () => setSheet(undefined);
  // Must stay below every hook, since React needs the same hooks on each render. Only the form
  // gives way to the error view; the header belongs to the parent and remains.
  if (hasFailed) return <LoadingView loadingStatus="error" onRefresh={reload} />;

  const { is_abroad, major } = form;
  // The school kept for the current type. Switching the type therefore changes the name in the row
  // and what the pickers are opened with.
  const { id: college_id, name: college_name } = form.schools[is_abroad];
  const toSchool = () => openSchoolPicker(PICKER, { is_abroad, college_name, college_id });
  // The major picker is opened with the college's id, so a student who has named no school is sent
  // to the school picker first.
  const toMajor = () =>
    college_name
      ? openMajorPicker(PICKER, { college_id, cust_major_name: major.name })
      : toSchool();

  // The keyboard hook adds the card's y to the GPA row's y, and each is measured from its own
  // parent. The row must stay a direct child of the card, and the card of the scrolled content, or
  // the sum points elsewhere. The region chips wait for `answer` because their options arrive with
  // it. The major is asked for only when is_abroad is 0, which matches the checks in studyProblem.
  return (
    <>
      <FormScrollView
        ref={keyboard.scroller}
        automaticallyAdjustKeyboardInsets={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={{
          paddingTop: HEIGHT_HEADER,
          paddingBottom: keyboard.room,
        }}
      >
        <SizedPicture
          source={pathOf('header')}
          width={ART_WIDTH}
          height={ART_WIDTH * 0.481}
          style={styles.art}
        />
        <View onLayout={keyboard.onCardLayout} style={styles.card}>
          <Question title="您的学校名称是" isRequired>
            <View style={styles.box}>
              <Touchable onPress={() => setSheet('type')} style={styles.part}>
                <Mark name="school_icon" />
                <Text style={styles.text}>{COLLEGE_TYPES[is_abroad]}</Text>
                <Mark name="xiala" size={14} />
              </Touchable>
              <View style={styles.separator} />
              <Value value={college_name} placeholder="请输入本科学校" onPress={toSchool} />
            </View>
          </Question>
          {is_abroad === 0 && (
            <Question title="您的专业名称是" isRequired>
              <View style={styles.box}>
                <Value
                  icon="major_icon"
                  value={major.name}
                  placeholder="请输入本科专业"
                  onPress={toMajor}
                />
              </View>
            </Question>
          )}
          {!isReport && (
            <>
              <Question title="您期望留学地区是" isRequired tag="多选">
                {answer && <AreaChoice form={form} answer={answer} change={change} />}
              </Question>
              <Question title="您计划申请的项目方向是">
                <View style={styles.box}>
                  <Value
                    icon="xiangmu_icon"
                    value={form.id_clss_title}
                    placeholder="请选择项目方向"
                    onPress={() => setSheet('directions')}
                  />
                </View>
              </Question>
            </>
          )}
          <Question title="您的GPA分数是（百分制）" onLayout={keyboard.onRowLayout}>
            <View style={[styles.box, styles.part]}>
              <Mark name="gpa_icon" />
              <TextInput
                value={form.cust_gpa}
                onChangeText={(text) => change({ kind: 'gpa', text })}
                onFocus={keyboard.onFocus}
                onBlur={keyboard.onBlur}
                placeholder="请输入"
                keyboardType="numeric"
                returnKeyType="done"
                style={[styles.text, styles.fill, styles.input]}
              />
            </View>
          </Question>
          <WideButton label="提交" onPress={submit} />
        </View>
        <BottomSafeSpacer backgroundColor="transparent" />
      </FormScrollView>
      <WheelSheet
        isVisible={sheet === 'type'}
        frame="bar"
        lockName="college-type-sheet"
        rowHeight={42}
        columns={[{ options: COLLEGE_TYPES, index: is_abroad }]}
        onClose={closeSheet}
        onConfirm={([row]) => change({ kind: 'type', type: collegeTypeOf(row) })}
      />
      <DirectionSheet
        isVisible={sheet === 'directions'}
        ids={form.id_clss}
        onClose={closeSheet}
        onChosen={(directions) => change({ kind: 'directions', directions })}
      />
    </>
  );
});

/**
 * ViewProps supplies `onLayout` and `children`; `tag` is a small label beside the title.
 */
type QuestionProps = ViewProps & { title: string; isRequired?: boolean; tag?: string };

/**
 * onLayout sits on the outermost View, so the y it reports is that of the whole question within
 * the card, title included.
 */
const Question = ({ title, isRequired, tag, onLayout, children }: QuestionProps) => (
  <View onLayout={onLayout} style={styles.question}>
    <View style={styles.titleLine}>
      <Text style={styles.title}>
        {title}
        {isRequired && <Text style={styles.required}> *</Text>}
      </Text>
      {tag !== undefined && <Text style={styles.tag}>{tag}</Text>}
    </View>
    {children}
  </View>
);

/**
 * Only a width is given, scaled by adaptW from the design size.
 */
const Mark = ({ name, size = 16 }: { name: string; size?: number }) => (
  <SizedPicture source={pathOf(name)} width={adaptW(size)} />
);

type ValueProps = { icon?: string; value: string; placeholder: string; onPress: () => void };

/**
 * `||` rather than `??`, because the form writes "nothing chosen" as empty text, which must bring
 * up the placeholder. The same test turns the text faint.
 */
const Value = ({ icon, value, placeholder, onPress }: ValueProps) => (
  <Touchable onPress={onPress} style={[styles.part, styles.fill]}>
    {icon !== undefined && <Mark name={icon} />}
    <Text numberOfLines={1} style={[styles.text, styles.fill, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
  </Touchable>
);

/**
 * The card's negative top margin draws it 50 up over the header picture. `fill` sets minWidth to 0
 * so that a long school name shrinks and is cut to one line instead of widening its row.
 */
const styles = createAdaptiveStyleSheet({
  page: { flex: 1, backgroundColor: colors.page },
  atTop: { position: 'absolute', top: 0 },
  clear: { backgroundColor: 'transparent' },
  art: { alignSelf: 'center' },
  card: {
    margin: 14,
    marginTop: -50,
    padding: 16,
    paddingTop: 20,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  question: { marginBottom: 20 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  required: { color: colors.danger },
  tag: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 8, backgroundColor: '#F3F6FB' },
  part: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  separator: { width: 1, height: 16, backgroundColor: '#D5DCE8' },
  fill: { flex: 1, minWidth: 0 },
  text: { fontSize: 14, color: colors.title },
  placeholder: { color: colors.faint },
  input: { height: 46, padding: 0 },
});
