/*
 * Shows a form for school, major and GPA on a card over a header picture, and sends it off for a
 * report. The screen owns the analytics poster and the keyboard shift; the inner form owns the
 * fields through useReportForm, which hands back the form object, two picker openers and submit.
 * Values run from form.values into the boxes, and edits go back through the pickers or typeGpa.
 * The layers depend on their order: picture first, then the form, then the header, so that the
 * scrolled card passes under the header.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ProfileSaveNote } from '#/account/profile/ProfileSaveNote';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { adaptW, createAdaptiveStyleSheet, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useKeyboardShift } from '#/ui/page/useKeyboardShift';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors } from '#/ui/theme';
import { GpaBox, Labelled, SelectBox } from './fields';
import type { FormParams } from './initData';
import { useReportForm } from './useReportForm';

/**
 * How far the form is moved for the keyboard; the picture and the header stand outside the
 * animated view and stay put.
 */
const KEYBOARD_SHIFT = 140;

/** The three facts from which the server makes a school-selection report. */
export function AiPickSchoolV2({ route }: ScreenProps<'aipickschoolv2'>) {
  const { postAnalyticsData } = usePostAnalysisData(PageNames.AiPickSchoolV2);
  useVisit(postAnalyticsData);
  const shift = useKeyboardShift(KEYBOARD_SHIFT);
  return (
    <View style={styles.page}>
      <SizedPicture
        source="mobile/new-logo/new2/home-header.jpg"
        width={WIDTH}
        height={adaptW(320)}
        style={styles.picture}
      />
      <Animated.View style={[styles.fill, shift]}>
        <Form params={route.params} post={postAnalyticsData} />
      </Animated.View>
      <BottomSafeSpacer backgroundColor="transparent" />
      <HeaderV2 hiddenRight barStyle="light-content" style={styles.header} />
    </View>
  );
}

const Form = observer(function Form({ params, post }: { params: FormParams; post: PostRecord }) {
  const { form, toPickSchool, toPickMajor, submit } = useReportForm({
    missingGpa: '请输入GPA分数',
    // Reported under the same screen's poster as the visit, with the id that useReportForm passes
    // on.
    onReport: (related_id) => post({ button_id: ClickTypes.AiPickSchoolCheck, related_id }),
  });
  // Read during render so that the observer sees a login. The effect doesn't use the token, but
  // having it among the dependencies runs the pre-fill again when it changes, as do new route
  // params. void drops the promise, because React takes what an effect returns for its cleanup
  // function.
  const token = useUserStore().info?.token;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a login brings a profile
  useEffect(() => void form.prefill(params), [form, params, token]);

  // Taken out during render, inside the observer, so that a pick or a pre-fill shows up in the
  // boxes.
  const { cust_school_name, cust_major_name, cust_gpa } = form.values;
  return (
    <FormScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Labelled label="本科学校" isRequired>
          <SelectBox value={cust_school_name} placeholder="请输入本科学校" onPress={toPickSchool} />
        </Labelled>
        <Labelled label="本科专业" isRequired>
          <SelectBox value={cust_major_name} placeholder="请输入本科专业" onPress={toPickMajor} />
        </Labelled>
        <Labelled label="GPA分数" isRequired>
          <GpaBox
            value={cust_gpa}
            placeholder="请输入GPA分数（百分制成绩）"
            onChangeText={form.typeGpa}
          />
        </Labelled>
        <WideButton label="提交" isBusy={form.isLocked} onPress={submit} />
      </View>
      <ProfileSaveNote read={form.checkedGuestInfo} style={styles.note} />
    </FormScrollView>
  );
});

/**
 * The top padding of 375 * 0.58 = 217.5 is less than the picture's height of 320, so the card
 * starts over the lower part of the picture and scrolls up across it.
 */
const styles = createAdaptiveStyleSheet({
  page: { flex: 1, backgroundColor: colors.page },
  fill: { flex: 1 },
  picture: { position: 'absolute', top: 0, backgroundColor: colors.brand },
  header: { position: 'absolute', top: 0, backgroundColor: 'transparent' },
  content: { paddingTop: 375 * 0.58, paddingHorizontal: 14, paddingBottom: 24 },
  card: {
    padding: 18,
    paddingVertical: 22,
    borderRadius: 14,
    backgroundColor: colors.white,
    boxShadow: '0 4px 18px #2C5AA01A',
  },
  note: { marginTop: 14, marginHorizontal: 6 },
});
