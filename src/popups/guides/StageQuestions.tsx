/*
 * Asks for identity and stage on a page that fills the window, and sends the pair to the server.
 * Both choices live in local state, and confirming and skipping both end in `submit`, which also
 * keeps the answer on the phone. A confirmed answer closes the page only when the server accepts
 * it, whereas a skip closes it first and sends zeros in the background.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClickTypes, createPortrait, PageNames, usePostAnalysisData } from '#/api/analytics';
import { HEIGHT, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { appStorage } from '#/core/storage/appStorage';
import { toast } from '#/core/toast/toast';
import { GradientOver } from '#/ui/GradientOver';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { type Identity, IdentitySwitch } from './IdentitySwitch';
import { StageGround, StagePanelGround } from './StageGround';
import { StageRow } from './StageRow';
import { stageOptions } from './stageOptions';

/**
 * Role 1 is the student and 2 the parent; 0 goes with stage 0 for a skipped question.
 */
type StageGuideData = { role: 0 | 1 | 2; stage: number };

export const STAGE_GUIDE_STORAGE_KEY = 'stageGuideDataV1';

/**
 * `submit` compares by reference, so pass this very object: a fresh `{ role: 0, stage: 0 }` would
 * raise a toast when sending fails.
 */
const SKIPPED: StageGuideData = { role: 0, stage: 0 };

const identityToRole = (identity: Identity) => (identity === 'student' ? 1 : 2);

/** Who uses the app, and how far they are. It ends when the server has the answer, or with 跳过 at once. */
export function StageQuestions({ onDone }: { onDone: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { postAnalyticsData } = usePostAnalysisData(PageNames.StageGuideMask);
  const [identity, setIdentity] = useState<Identity>('student');
  // A position in `stageOptions`, not an option's id. 0 is the first row, so test against null and
  // not for truthiness.
  const [chosen, setChosen] = useState<number | null>(null);

  // The chosen stage stays when the identity changes; only the wording of the question and the
  // role to be sent differ.
  const chooseIdentity = (next: Identity) => {
    postAnalyticsData({
      button_id: ClickTypes.StageGuideMaskIdentityPress,
      related_id: identityToRole(next),
    });
    setIdentity(next);
  };
  const chooseStage = (position: number) => {
    // Pressing the chosen row again neither undoes the choice nor reports it twice.
    if (position === chosen) return;
    postAnalyticsData({ button_id: ClickTypes.StageGuideMaskStagePress, related_id: position });
    setChosen(position);
  };

  const submit = async (answer: StageGuideData) => {
    // Not awaited and not tied to the reply, so a refused answer is kept here too.
    void appStorage.setItem(STAGE_GUIDE_STORAGE_KEY, answer);
    const { code, message } = await createPortrait(answer.role, answer.stage);
    if (code === 0) {
      // After a skip this is the second call, so `onDone` has to bear being repeated.
      onDone();
      postAnalyticsData({ button_id: ClickTypes.BackBtn });
    } else if (answer !== SKIPPED) {
      // 'Network Error' matches and gets the Chinese wording; other messages are shown as they
      // came.
      toast.text(/Network|网络/.test(message) ? '网络连接失败' : message);
    }
  };
  const skip = () => {
    postAnalyticsData({ button_id: ClickTypes.StageGuideMaskSkip });
    // Comes before sending, so that a slow server doesn't hold up the way into the app.
    onDone();
    void submit(SKIPPED);
  };
  const stage = chosen === null ? undefined : stageOptions[chosen];
  const confirm = () => {
    // The button is disabled in the same case; the check also narrows the type for `stage.id`.
    if (!stage) return;
    postAnalyticsData({ button_id: ClickTypes.StageGuideMaskConfirm });
    void submit({ role: identityToRole(identity), stage: stage.id });
  };

  // An inset of 34 gives a padding of 34, while a phone without one still gets 16.
  return (
    <View style={[styles.window, { paddingBottom: Math.max(bottom, 16) }]}>
      <StageGround />
      <Touchable hitSlop={10} onPress={skip} style={styles.skip}>
        <Text style={styles.skipText}>跳过</Text>
      </Touchable>
      <View style={styles.body}>
        <View style={styles.panel}>
          <StagePanelGround />
          <Text role="heading" style={styles.title}>
            定制我的专属首页
          </Text>
          <IdentitySwitch identity={identity} onChoose={chooseIdentity} />
          <Text style={styles.question}>
            {identity === 'student' ? '您目前的留学阶段是？' : '您的孩子目前的留学阶段是？'}
          </Text>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.roadmap}>
            <View role="radiogroup" style={styles.rows}>
              {stageOptions.map((option, position) => (
                <StageRow
                  key={option.id}
                  option={option}
                  position={position}
                  chosen={chosen}
                  onPress={() => chooseStage(position)}
                />
              ))}
            </View>
          </ScrollView>
          {IS_SHORT && <GradientOver colors={['#FFFFFF00', colors.white]} style={styles.fade} />}
        </View>
        <Touchable disabled={!stage} activeOpacity={0.8} onPress={confirm} style={styles.confirm}>
          {stage && (
            <LinearGradient colors={['#1C7AFF', '#0E57F3']} style={StyleSheet.absoluteFill} />
          )}
          <Text style={styles.confirmText}>开启我的专属首页</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Shared by the skip button, the panel and the confirm button, so that their outer edges line up.
 */
const SIDE = 27;
/** The rows don't fit: a fade says that there are more. */
const IS_SHORT = HEIGHT < 760;
/**
 * Used three times: as the fade's height, as its negative margin, which lays it over the end of
 * the list without taking room, and as padding below the rows, so that the last one can be
 * scrolled clear of it.
 */
const FADE = 32;

const styles = StyleSheet.create({
  /** A browser has no status bar. */
  window: { ...StyleSheet.absoluteFill, paddingTop: Math.max(HEIGHT_STATUSBAR, 12) },
  body: { flex: 1, justifyContent: 'center' },
  skip: {
    alignSelf: 'flex-end',
    marginRight: SIDE,
    marginBottom: 10,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: '#FFFFFF80',
    borderRadius: radii.pill,
  },
  skipText: { fontSize: 13, lineHeight: 18, color: colors.white },
  panel: {
    flexShrink: 1,
    marginHorizontal: SIDE,
    paddingTop: 16,
    paddingBottom: 14,
    alignItems: 'center',
  },
  title: {
    width: 192,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: '600',
    textAlign: 'center',
    color: '#14305E',
  },
  question: { marginVertical: 10, fontSize: 15, lineHeight: 20, color: colors.title },
  roadmap: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  rows: { gap: 8, paddingHorizontal: 16, paddingBottom: IS_SHORT ? FADE : 0 },
  fade: {
    alignSelf: 'stretch',
    height: FADE,
    marginTop: -FADE,
    marginHorizontal: 16,
  },
  confirm: {
    height: 48,
    marginTop: 28,
    marginHorizontal: SIDE,
    borderRadius: 24,
    overflow: 'hidden',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#C7CFDC',
  },
  confirmText: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.white },
});
