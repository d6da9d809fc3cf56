/*
 * Draws the login screen around a single LoginForm, which holds the values and the actions. Typing
 * and taps go to the form, and the small observer rows redraw when the fields they read change.
 * The form's mode decides whether a password row, a code row or neither stands under the phone
 * number. The SMS countdown comes from useSmsCode and is shared by the form, which sends, and the
 * code row, which shows it.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { adaptW, BASE_COLOR, HEIGHT_HEADER, IS_IOS } from '#/core/device/layout';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { CircleCheck } from '#/ui/icons';
import { useBackPress } from '#/ui/layers/useBackPress';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { InputRow } from '../phone/InputRow';
import { PasswordField } from '../phone/PasswordField';
import { PhoneField } from '../phone/PhoneField';
import { useSmsCode } from '../phone/useSmsCode';
import { AgreementDialog } from './AgreementDialog';
import { AgreementLinks } from './AgreementLinks';
import { LoginForm, type LoginParams } from './LoginForm';
import { LoginScene } from './LoginScene';
import { loginRecords } from './loginRecords';
import { OtherLogins } from './OtherLogins';
import { useKeyboardLift } from './useKeyboardLift';

/**
 * Merges the login route into the shared RouteParams, which is what gives ScreenProps<'login'> its
 * params type. It has to stay an interface, since type aliases do not merge.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    login: LoginParams;
  }
}

const SMS_WORDS = {
  again: '重新获取',
  noNumber: '手机号码不能为空！',
  sent: '验证码已发送，请注意查收！',
};

/** Signs students in by phone number: with the carrier's word, an SMS or a password. */
export const LoginPage = observer(function LoginPage({ route }: ScreenProps<'login'>) {
  const { params } = route;
  const whenOnTop = useWhenOnTop();
  const smsCode = useSmsCode(SMS_WORDS);
  // One form for as long as the page is mounted. It keeps the smsCode and whenOnTop of the first
  // render, so both must go on working in later ones.
  const [form] = useState(() => new LoginForm({ smsCode, whenOnTop }));
  // Layout effects run before plain ones, so the form has its params by the time open is called
  // below. It runs again whenever the route gets new params.
  useLayoutEffect(() => form.setParams(params), [form, params]);
  // Whatever open returns is handed to React as the effect's cleanup, so it has to be a function
  // or nothing.
  useEffect(() => form.open(), [form]);
  // Leaving is held unless showClose is exactly true; a missing value holds it too.
  useStaying(params.showClose !== true);
  const lift = useKeyboardLift();

  // Later siblings lie on top: the content covers the Pressable that closes the keyboard, and the
  // dialog covers both. The number is locked while isVerifying, so it cannot be edited under a
  // check that is still running.
  return (
    <Animated.View style={[styles.page, lift]}>
      {/* Behind the fields: around them it would hear their taps too and take the keyboard away. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.content}>
        <View style={styles.top}>
          <View style={[StyleSheet.absoluteFill, styles.inert]}>
            <LoginScene />
          </View>
          <HeaderV2 hiddenRight style={styles.header} />
          <View style={styles.inert}>
            <Text style={styles.brand}>
              Orvane<Text style={{ color: BASE_COLOR }}>留学</Text>
            </Text>
          </View>
        </View>
        <View style={styles.form}>
          <PhoneField
            isGrouped
            value={form.phone}
            onChange={form.onHandlePhoneChange}
            isLocked={form.isVerifying}
          />
          {form.mode === 'password' && <PasswordRow form={form} />}
          {form.mode === 'captcha' && <CaptchaRow form={form} smsCode={smsCode} />}
          <LoginButton form={form} />
          <ModeRow form={form} />
          <AgreementRow form={form} />
        </View>
        <View style={styles.others}>
          <OtherLogins form={form} />
        </View>
        <BottomSafeSpacer />
      </View>
      <AgreementDialog form={form} />
    </Animated.View>
  );
});

/** Keeps the back key and the swipe from leaving. The header's arrow always does. */
function useStaying(isHeld: boolean) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    // Set before the screen is painted, and again if isHeld changes, so a page that gets showClose
    // later becomes free to swipe away.
    navigation.setOptions({ gestureEnabled: !isHeld });
  }, [navigation, isHeld]);
  // Returning true marks the key press as dealt with, so nothing further acts on it.
  useBackPress(isHeld ? () => true : null);
}

type Props = { form: LoginForm };

/**
 * The text lives in the form, so taking this row away on a change of mode does not by itself lose
 * it.
 */
const PasswordRow = observer(function PasswordRow({ form }: Props) {
  return (
    <PasswordField
      value={form.pass}
      onChange={form.setPass}
      placeholder="请输入密码"
      autoComplete="current-password"
    />
  );
});

type CaptchaProps = Props & { smsCode: ReturnType<typeof useSmsCode> };

const CaptchaRow = observer(function CaptchaRow({ form, smsCode }: CaptchaProps) {
  const input = useRef<React.ComponentRef<typeof TextInput>>(null);
  // Sets the colour only. The button stays pressable in grey, and the press still goes to
  // onGetCaptcha, where an empty number or a running count is dealt with.
  const canSend = form.isPhoneComplete && !smsCode.isCounting;
  return (
    <InputRow
      ref={input}
      autoFocus
      value={form.captcha}
      onChange={form.onHandleCaptchaChange}
      placeholder="请输入验证码"
      keyboardType="phone-pad"
      textContentType="oneTimeCode"
      autoComplete={IS_IOS ? 'one-time-code' : 'sms-otp'}
      right={
        <Touchable
          onPress={() => {
            // The cursor goes to the code field first, whether or not a message is then sent.
            input.current?.focus();
            form.onGetCaptcha();
          }}
          style={styles.send}
        >
          <Text style={[styles.sendText, canSend && { color: BASE_COLOR }]}>
            {smsCode.sendCapText}
          </Text>
        </Touchable>
      }
    />
  );
});

const LoginButton = observer(function LoginButton({ form }: Props) {
  // Only isVerifying disables the button. An incomplete form merely fades it, so the press still
  // reaches form.press, and isSubmitting changes nothing here but the wording.
  const { mode, isVerifying, isSubmitting, isComplete } = form;
  const verifyText = isVerifying ? '验证并登录中...' : '验证并登录';
  const loginText = isSubmitting ? '登录中...' : '立即登录';
  return (
    <Pressable
      role="button"
      disabled={isVerifying}
      onPress={form.press}
      style={({ pressed }) => [
        styles.button,
        !isComplete && styles.buttonOff,
        pressed && isComplete && styles.buttonPressed,
      ]}
    >
      <Text style={styles.buttonText}>{mode === 'verify' ? verifyText : loginText}</Text>
    </Pressable>
  );
});

const ModeRow = observer(function ModeRow({ form }: Props) {
  // The link names the mode it leads to: from password it offers the code, and from both captcha
  // and verify it offers the password.
  const isPassword = form.mode === 'password';
  const resetPassword = () => {
    loginRecords.forgotten();
    RootNavigation.navigate('modifypasspage');
  };
  return (
    <View style={styles.modes}>
      <Touchable hitSlop={8} onPress={form.onChangeLogin}>
        <Text style={styles.modeText}>{isPassword ? '验证码登录' : '账号密码登录'}</Text>
      </Touchable>
      {isPassword && (
        <Touchable hitSlop={8} onPress={resetPassword}>
          <Text style={styles.modeText}>忘记密码</Text>
        </Touchable>
      )}
    </View>
  );
});

/**
 * The circle and the sentence both toggle the consent. The links are a sibling of that sentence,
 * so a tap on them does not tick the box.
 */
const AgreementRow = observer(function AgreementRow({ form }: Props) {
  return (
    <View style={styles.agreement}>
      <Touchable
        role="checkbox"
        aria-checked={form.chooseProtocol}
        aria-label="我已阅读并同意"
        hitSlop={10}
        onPress={form.toggleAgreement}
        style={styles.tick}
      >
        {form.chooseProtocol ? (
          <CircleCheck size={17} color={colors.white} fill={BASE_COLOR} />
        ) : (
          <View style={styles.circle} />
        )}
      </Touchable>
      <Text style={styles.agreementText}>
        <Text onPress={form.toggleAgreement}>我已阅读并同意</Text>
        <AgreementLinks />
      </Text>
    </View>
  );
});

/**
 * Wrappers marked box-none take no touches themselves, so a tap between the fields falls through
 * to the Pressable behind; without it they would swallow the tap. In a tall window the picture
 * stops at its maxHeight, and the auto margin of others takes up the spare room, which keeps the
 * other logins at the bottom. The button's radius of 23 is half its height of 46, giving round
 * ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, pointerEvents: 'box-none' },
  /** In a low window the picture gives way to the form. */
  top: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    maxHeight: HEIGHT_HEADER + adaptW(365),
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  header: { backgroundColor: 'transparent' },
  /** Touches go through to what closes the keyboard. */
  inert: { pointerEvents: 'none' },
  brand: {
    marginTop: 4,
    fontSize: 30,
    lineHeight: 42,
    fontWeight: '700',
    color: '#16356F',
    textAlign: 'center',
  },
  form: { minHeight: 252, paddingHorizontal: 24, pointerEvents: 'box-none' },
  send: { height: '100%', justifyContent: 'center', paddingLeft: 10 },
  sendText: { fontSize: 14, lineHeight: 20, color: '#A3A9B5' },
  button: {
    height: 46,
    marginTop: 24,
    borderRadius: 23,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: BASE_COLOR,
  },
  buttonOff: { backgroundColor: '#2B85FA7F' },
  buttonPressed: { opacity: 0.6 },
  buttonText: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.white },
  modes: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 14,
    pointerEvents: 'box-none',
  },
  modeText: { fontSize: 13, lineHeight: 18, color: colors.text },
  agreement: { flexDirection: 'row', marginTop: 14 },
  tick: { width: 17, height: 18, marginRight: 6, justifyContent: 'center' },
  circle: { width: 15, height: 15, borderWidth: 1, borderColor: '#A3A9B5', borderRadius: 8 },
  agreementText: { flex: 1, fontSize: 11, lineHeight: 18, color: colors.faint },
  others: { marginTop: 'auto', paddingVertical: 16 },
});
