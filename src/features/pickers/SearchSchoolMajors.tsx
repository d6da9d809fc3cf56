/*
 * Lets the student pick a school and, on the same screen opened again with type 2, one of its
 * majors. Each step keeps its text and verdict in one state: without a verdict the list shows,
 * with one the list gives way to it. A tap sends a check to the server, and only an accepted
 * choice is emitted as an event. The school step then replaces the screen with the major step,
 * while the major step leaves.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { refusalOf } from '#/account/school/refusalOf';
import { ClickTypes, usePostAnalysisData } from '#/api/analytics';
import { aiPickApi, api } from '#/api/catalogue';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { PD_14 } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import type {
  PickedMajor,
  PickedSchool,
  SchoolMajorPickParams,
} from '#/navigation/schoolMajorPick';
import type { ScreenProps } from '#/navigation/screenProps';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useLookupState } from '#/ui/lists/useLookup';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useVisit } from '#/ui/page/useVisit';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { MajorList, useMajors } from './MajorList';
import { PickerList } from './PickerList';
import { MAJOR_PAGE, PickerPage } from './PickerPage';

type StepProps = { params: SchoolMajorPickParams; post: PostRecord };

/** A school and then one of its majors, each of which the server must accept for a report. */
export function SearchSchoolMajors({ route: { params } }: ScreenProps<'searchschoolmajors'>) {
  const { postAnalyticsData } = usePostAnalysisData(params.pageId);
  useVisit(postAnalyticsData);
  // The type is turned into a number first, so "2" and 2 both open the major step; anything else,
  // or no type, opens the school step.
  const Step = Number(params.type) === 2 ? MajorStep : SchoolStep;
  return <Step params={params} post={postAnalyticsData} />;
}

/** The box, and the verdict that stands in place of the list until the student types again. */
function useBox(start: unknown) {
  // Text and verdict change in one update. Typing stores an object without a verdict, which is
  // what brings the list back.
  const [box, setBox] = useState<{ text: string; verdict?: string }>({ text: String(start ?? '') });
  return { ...box, setBox, type: (text: string) => setBox({ text }) };
}

/** What the server says against a choice. Without a reply there is no verdict, and the student may tap again. */
async function verdictOn(check: Promise<ApiResponse>): Promise<string | undefined> {
  const answer = await check;
  if (answer.code !== NO_REPLY) return refusalOf(answer);
  toast.info(refusalOf(answer));
}

/**
 * Two checks can run here: one on opening, for the school handed in, and one for each tapped
 * school. A verdict of the first counts only until the student types or taps.
 */
function SchoolStep({ params, post }: StepProps) {
  const { text, verdict, setBox, type } = useBox(params.college_name);
  const whenOnTop = useWhenOnTop();

  // A ref and not state, because running async code has to read the current value after its
  // awaits.
  const opening = useRef<'open' | 'refused' | 'overtaken'>('open');
  const checkOpening = useEffectEvent(async () => {
    const { college_id = '' } = params;
    // "60" is checked. A missing id becomes 0 and a word becomes NaN, and both are left alone.
    if (!(Number.isFinite(Number(college_id)) && Number(college_id) > 0)) return;
    const check = await aiPickApi.checkcollegeranklib(college_id);
    // An accepted school needs no verdict, and a missing reply is passed over without a toast,
    // since the student asked for nothing yet.
    if ([0, NO_REPLY].includes(check.code) || opening.current !== 'open') return;
    opening.current = 'refused';
    // The text is the one from when the check began. It still holds, because any typing would have
    // ended the opening state above.
    setBox({ text, verdict: refusalOf(check) });
  });
  useEffect(() => void checkOpening(), []);

  // Runs for blank text too, so that clearing the box also replaces the schools found before.
  const schools = useLookupState(
    text,
    async () => {
      // The search for the school's own name may still be waiting when the refusal arrives; it
      // then ends without a request.
      if (opening.current === 'refused') return [];
      const keyword = text.trim();
      // Reported before the blank check, so a cleared box is recorded with an empty name.
      post({ button_id: ClickTypes.SearchUniv, module_name: keyword });
      if (!keyword) return [];
      const { code, data } = await api.getSchools<PickedSchool[]>(keyword);
      // Null marks a failed search, which offers a retry, while an empty array means that nothing
      // was found.
      if (code !== 0) return null;
      return Array.isArray(data) ? data : [];
    },
    { asksWhenEmpty: true },
  );

  const { submit: pick, isSending } = useSubmit(async (_, item: PickedSchool) => {
    // Set before the check is sent, so a slow refusal of the opening school can't cover the answer
    // for this one.
    opening.current = 'overtaken';
    const refusal = await verdictOn(aiPickApi.checkcollegeranklib(item.id ?? ''));
    const name = item.college_name ?? '';
    post({ button_id: ClickTypes.ChooseUniv, module_name: name });
    // Nothing has changed on the page, so the list stays for another tap.
    if (refusal === undefined) return;
    // Also runs on acceptance: the empty verdict takes the list away while the next step is
    // awaited, and the notice draws nothing for it.
    setBox({ text: name, verdict: refusal });
    if (refusal) return;
    whenOnTop(() => {
      // Emitted before the screen is replaced. The id goes along because the major step loads its
      // list by it.
      events.emit('PickSchoolMajors:pick', { type: 1, item });
      navigateReplace('searchschoolmajors', { type: 2, college_id: item.id });
    });
  });
  useIndicator(isSending, '加载中...');

  return (
    <PickerPage
      title="选择学校"
      placeholder="请输入学校名称"
      text={text}
      onType={(typed) => {
        // Typing has to end the opening state first, or a late refusal would overwrite the new
        // text.
        opening.current = 'overtaken';
        type(typed);
      }}
    >
      {verdict === undefined ? (
        <PickerList
          rows={schools.found}
          status={schools.status}
          onRefresh={schools.retry}
          empty={text.trim() !== '' && <Notice text="暂无数据" />}
          renderItem={({ item }) => (
            <Touchable onPress={() => void pick(item)} style={styles.row}>
              <Text numberOfLines={1} style={styles.name}>
                {item.college_name || item.name}
              </Text>
            </Touchable>
          )}
        />
      ) : (
        <Notice text={verdict} />
      )}
    </PickerPage>
  );
}

/**
 * The majors are loaded once for the school and filtered as the student types, so the only check
 * with the server is the one made on a tap.
 */
function MajorStep({ params, post }: StepProps) {
  const { text, verdict, setBox, type } = useBox(params.cust_major_name);
  const whenOnTop = useWhenOnTop();
  const majors = useMajors(params.college_id);

  // Kept as a boolean so that a reload which again brings majors doesn't report the same text
  // twice.
  const hasMajors = Boolean(majors.value?.length);
  useEffect(() => {
    if (hasMajors) post({ button_id: ClickTypes.SearchMajor, module_name: text });
  }, [hasMajors, text, post]);

  const { submit: pick, isSending } = useSubmit(async (leave, item: PickedMajor) => {
    const name = item.major_name ?? '';
    post({ button_id: ClickTypes.ChooseMajor, module_name: name });
    const fields = { cust_school_id: params.college_id, cust_major_class: item.major_class_id };
    // A missing, zero or non-numeric class is refused on the device with a fixed text, and no
    // request is sent.
    const refusal = Number(item.major_class_id)
      ? await verdictOn(aiPickApi.checkmajorclassconfiged(fields))
      : '暂未提供该专业服务，敬请期待！';
    if (refusal === undefined) return;
    // As in the school step, an accepted major leaves an empty verdict, which hides the list
    // before the screen is left.
    setBox({ text: name, verdict: refusal });
    if (refusal) return;
    whenOnTop(() => {
      events.emit('PickSchoolMajors:pick', { type: 2, item });
      leave();
    });
  });
  useIndicator(isSending, '加载中...');

  return (
    <PickerPage {...MAJOR_PAGE} text={text} onType={type}>
      {verdict === undefined ? (
        <MajorList majors={majors} text={text} empty={<Notice text="暂无数据" />} onPick={pick} />
      ) : (
        <Notice text={verdict} />
      )}
    </PickerPage>
  );
}

/**
 * An empty text draws nothing, which is how an accepted choice looks until the screen changes.
 */
const Notice = ({ text }: { text: string }) =>
  text !== '' && (
    <View style={styles.notice}>
      <SizedPicture source="orv-app/aiV2/empty.png" width={180} height={144} />
      <Text style={styles.noticeText}>{text}</Text>
    </View>
  );

const styles = StyleSheet.create({
  row: {
    height: 48,
    justifyContent: 'center',
    marginHorizontal: PD_14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { fontSize: 15, color: colors.title },
  notice: { alignItems: 'center', gap: 12, paddingTop: 90, paddingHorizontal: 32 },
  noticeText: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: colors.text },
});
