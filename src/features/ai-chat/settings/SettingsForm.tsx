/*
 * Shows a dialog's preferences as chips and a score field, and saves them on confirmation. One
 * state object holds the fields; a press or a keystroke merges its change into it, while the rules
 * for scores, directions and missing input come from preferenceForm. Confirming finishes the
 * score, checks the form and saves it. Only after a code of 0 does it emit the phrase for the
 * student's next turn and leave.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aiPickApi } from '#/api/catalogue';
import { adaptW, BaseStyle, HEIGHT, PD_14 } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { toast } from '#/core/toast/toast';
import { toggle } from '#/filters/frame/chosen';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useGoBack } from '#/ui/page/useGoBack';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { Mascot } from '../AiPage';
import { Button } from '../Button';
import { Chips } from '../Chips';
import type { DialogPreference, Id } from '../records';
import {
  directionsFor,
  type PreferenceForm,
  phraseOf,
  problemOf,
  savedForm,
  typedScore,
  withFinalScore,
} from './preferenceForm';

const Section = ({
  icon,
  title,
  children,
}: {
  /**
   * Completes the picture's file name, so a new section needs its own picture: "area" loads
   * `setting_area.png`.
   */
  icon: string;
  title: string;
  children: ReactNode;
}) => (
  <View style={styles.section}>
    <View style={styles.line}>
      <SizedPicture source={`orv-app/ai/setting_${icon}.png`} width={16} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

export function SettingsForm({
  dialogId,
  preference,
}: {
  dialogId: Id;
  preference: DialogPreference;
}) {
  const config = preference.config ?? {};
  // Seeded once, on mount: a later `preference` doesn't reset what the student has chosen. The
  // language is the very object from `config.language`, which lets its chip compare by identity.
  // Pressing the same test again clears it, and either way the score starts empty.
  const [form, setForm] = useState(() => savedForm(preference));
  // Merges into the latest state, not this render's `form`, so changes to different fields in one
  // batch don't undo each other.
  const change = (fields: Partial<PreferenceForm>) =>
    setForm((before) => ({ ...before, ...fields }));
  // A press on a style replaces the former value, and pressing the chosen style again keeps it.
  // Areas and directions go through `toggle` instead.
  const { ambition_areas, ambition_direction, scheme_preference, language } = form;

  const goBack = useGoBack();
  const whenOnTop = useWhenOnTop();
  const { submit: onConfirm } = useSubmit(async (leave) => {
    // The score may still be as typed if its field hasn't lost focus: with a range of 60 to 120,
    // "11" becomes "60" here. The steps below use `final` because setForm doesn't change this
    // render's `form`.
    const final = withFinalScore(form);
    setForm(final);
    const problem = problemOf(final);
    // Ends the attempt before anything is sent; the form stays open with the finished score.
    if (problem) return toast.info(problem);
    // The first three preferences can come from the render's fields because withFinalScore alters
    // the score alone. Without a language, `language_type` is undefined and the score is empty.
    const { code, message } = await aiPickApi.savedialogpreference({
      dialog_id: dialogId,
      ambition_areas,
      ambition_direction,
      scheme_preference,
      language_type: language?.value,
      language_score: final.language_score,
    });
    // A refusal shows the server's message and emits nothing, so no turn is made from preferences
    // that weren't saved.
    if (code !== 0) return toast.text(message);
    // The event goes out before leaving, and both are left to whenOnTop. The phrase is built from
    // `final`, so it names the same score that was saved.
    whenOnTop(() => {
      events.emit('aiPickSchool', phraseOf(final, config));
      leave();
    });
  });

  // The score's row exists only while a language is chosen. Each keystroke passes through
  // typedScore. Leaving the field hands withFinalScore itself to setForm, so it works on the
  // latest state, the last keystroke included.
  return (
    <>
      <FormScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.line}>
          <Mascot width={adaptW(38)} />
          <SizedPicture
            source="orv-app/ai/setting_banner.png"
            alt="将根据您设置的偏好，生成专属留学选校方案"
            width={adaptW(300)}
            height={adaptW(36)}
          />
        </View>
        <View style={styles.card}>
          <Section icon="area" title="意向地区">
            <Chips
              options={config.area ?? []}
              chosen={ambition_areas}
              onPress={({ value }) => change({ ambition_areas: toggle(ambition_areas, value) })}
            />
          </Section>
          <Section icon="direction" title="意向方向（建议申请方向）">
            <Chips
              options={directionsFor(config, ambition_areas)}
              chosen={ambition_direction}
              onPress={({ value }) =>
                change({ ambition_direction: toggle(ambition_direction, value) })
              }
            />
          </Section>
          <Section icon="mold" title="方案偏好">
            <Chips
              options={config.mold ?? []}
              chosen={scheme_preference}
              onPress={({ value }) => change({ scheme_preference: String(value) })}
            />
          </Section>
          <Section icon="language" title="语言要求">
            <Chips
              options={config.language ?? []}
              chosen={language?.value}
              onPress={(test) =>
                change({ language: test === language ? null : test, language_score: '' })
              }
            />
            {language && (
              <View style={styles.line}>
                <Text style={[BaseStyle.f14, styles.text]}>
                  <Text style={styles.star}>* </Text>
                  {language.title}总分要求 ≤
                </Text>
                <TextInput
                  value={form.language_score}
                  onChangeText={(text) => change({ language_score: typedScore(text, language) })}
                  onBlur={() => setForm(withFinalScore)}
                  inputMode="decimal"
                  aria-label={`${language.title}总分`}
                  placeholder="请输入"
                  style={styles.score}
                />
                <Text style={[BaseStyle.f14, styles.text]}>分</Text>
              </View>
            )}
          </Section>
        </View>
      </FormScrollView>
      <View style={styles.footer}>
        <Button label="取消" look="outlined" onPress={goBack} style={styles.cancel} />
        <Button label="生成选校方案" onPress={onConfirm} style={styles.confirm} />
      </View>
      <BottomSafeSpacer />
    </>
  );
}

/**
 * `line` serves the banner, the section heads and the score's row, so a change to it shows in all
 * three. The footer's buttons share the width 1 to 2: of 300 points left after padding and gap, 取消
 * asks for 100 and 生成选校方案 for 200.
 */
const styles = StyleSheet.create({
  content: { padding: PD_14, paddingTop: 0 },
  card: {
    minHeight: HEIGHT - 200,
    gap: 20,
    padding: PD_14,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  section: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  text: { color: colors.title },
  star: { color: colors.danger },
  score: {
    width: 90,
    height: 36,
    padding: 0,
    borderRadius: radii.s,
    fontSize: 14,
    color: colors.title,
    textAlign: 'center',
    backgroundColor: colors.page,
  },
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: PD_14,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  cancel: { flex: 1 },
  confirm: { flex: 2 },
});
