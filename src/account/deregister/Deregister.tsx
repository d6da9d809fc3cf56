/*
 * Walks a student through deleting the account in three steps held in `step`: warnings, reason,
 * done. The reason step sends the choice to the server, and success signs out and shows the last
 * step. If the reply is lost, the profile is loaded again to find out whether the account still
 * exists. System ways back are switched off throughout, so the buttons and the page's own back
 * arrow decide where the student goes.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { isUnanswered } from '#/api/noReply';
import { contentUrl } from '#/core/addresses/contentUrl';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { openTab } from '#/navigation/openTab';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useGoBack } from '#/ui/page/useGoBack';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { isSignedClient } from '../isSignedClient';
import { signOut } from '../settings/signOut';
import { ReasonCard } from './ReasonCard';
import { NO_CHOICE, REASONS, type Reason, reasonFields } from './reasons';
import { StepButton, StepPage } from './StepPage';
import { Warnings } from './Warnings';

const SIGNED = '您当前为签约状态，\n无法继续完成操作，\n请联系客服提交申请。';
/**
 * How far the reason page scrolls when the keyboard opens, to bring the text input into view.
 */
const INPUT_TOP = 200;

/** Deletes the account: what is lost, why, done. */
export function Deregister() {
  const [step, setStep] = useState<'warnings' | 'reason' | 'done'>('warnings');
  const [choice, setChoice] = useState(NO_CHOICE);
  const reasons = useReasons();
  const goBack = useGoBack();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useOnlyOwnWayBack();
  useEffect(() => {
    // The ref is filled on the reason step alone, as the other pages aren't given it; elsewhere
    // the optional call does nothing.
    const show = () => scroller.current?.scrollTo({ y: INPUT_TOP, animated: true });
    const subscription = Keyboard.addListener('keyboardDidShow', show);
    return () => subscription.remove();
  }, []);

  const { submit, isSending } = useSubmit(async () => {
    // Signing out leaves this screen mounted, so it can still show the last step.
    const finish = () => {
      signOut();
      setStep('done');
    };
    // Wrapped before the request goes out, so that a late answer is tied to the session that asked
    // for the deletion.
    const finishNow = inThisSession(finish);
    const answer = await api.accountDeregister(reasonFields(choice, reasons));
    if (answer.code === 0) return finishNow();
    // A lost reply leaves open whether the server deleted the account, so neither success nor
    // failure can be reported yet.
    if (isUnanswered(answer)) {
      // Who has no account left has no profile either, which ends the login.
      await stores.userStore.init();
      // Calls `finish` itself, not the wrapped one: loading the profile has just ended the login,
      // and with it the session that `finishNow` was made in.
      if (!stores.userStore.info) return finish();
    }
    // Reached on a refusal, and also after a lost reply when the student is still logged in. The
    // step stays, so the button can be pressed again.
    toast.error(answer.message);
  });
  useIndicator(isSending, '');
  const deregister = usePressGuard(submit, 1000, 'run');

  if (step === 'warnings') {
    // A signed client is stopped here, before giving a reason, and is told to contact customer
    // service.
    const goOn = () => {
      if (isSignedClient(stores.userStore.info)) toast.error(SIGNED);
      else setStep('reason');
    };
    const buttons = (
      <>
        <StepButton label="我再想想" onPress={goBack} />
        <StepButton label="申请注销" isQuiet onPress={goOn} />
      </>
    );
    // The key differs by step. Without it React would reuse the same `StepPage` for the next step,
    // along with its state and scroll position.
    return (
      <StepPage key={step} onBack={goBack} buttons={buttons}>
        <Warnings />
      </StepPage>
    );
  }

  if (step === 'reason') {
    return (
      <StepPage
        key={step}
        title="账号注销原因"
        onBack={() => setStep('warnings')}
        buttons={<StepButton label="确定注销" onPress={deregister} />}
        scroller={scroller}
      >
        <ReasonCard reasons={reasons} choice={choice} onChoice={setChoice} />
      </StepPage>
    );
  }

  // There is no `onBack` here: the account is gone, and the button to the home tab is the way on.
  return (
    <StepPage
      key={step}
      title="账号注销"
      buttons={<StepButton label="完成" onPress={() => openTab('home')} />}
    >
      <View style={styles.end}>
        <CacheImage
          source={{ uri: contentUrl('orv-app/deregister/mascot-1.png') }}
          resizeMode="contain"
          style={styles.mascot}
        />
        <Text style={styles.title}>您的注销申请已提交!</Text>
        <Text style={styles.text}>我们会继续努力，期待和你再次相遇</Text>
      </View>
    </StepPage>
  );
}

/** The server's last one is the student's own, which has a row of its own here. */
function useReasons(): readonly Reason[] {
  // The built-in reasons show at once and remain if the request fails or brings no data.
  const [reasons, setReasons] = useState(REASONS);
  useEffect(() => {
    void api.deregisterOptions<Reason[]>().then(({ code, data }) => {
      // Drops the last entry, so five reasons from the server become four rows. A server list must
      // therefore end with the student's own reason, or a real one is lost.
      if (code === 0 && data) setReasons(data.slice(0, -1));
    });
  }, []);
  return reasons;
}

/** Neither the back key nor a swipe leaves. */
function useOnlyOwnWayBack() {
  const navigation = useNavigation();
  // A layout effect, so that the swipe is off before the screen is first painted.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  // Returning true marks the back key as handled, so nothing else reacts to it.
  useBackPress(() => true);
}

const styles = StyleSheet.create({
  end: { flex: 1, alignItems: 'center', paddingTop: 72 },
  mascot: { width: 160, height: 160 },
  title: {
    marginTop: 24,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '600',
    color: colors.title,
  },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: colors.faint },
});
