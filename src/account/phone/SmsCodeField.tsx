/*
 * Joins the input for an SMS code with the control that requests one. The page owns both the typed
 * code and the smsCode object; this field passes the phone number on and shows the object's text,
 * which turns into a countdown. It has to be an observer to redraw with each second.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { InputRow } from './InputRow';
import type { useSmsCode } from './useSmsCode';

type Props = {
  value: string;
  onChange: (code: string) => void;
  smsCode: ReturnType<typeof useSmsCode>;
  /** The number that the code goes to. */
  phone: string;
};

/** The code of an SMS, which phones offer to fill in, and the way to ask for one. */
export const SmsCodeField = observer(function SmsCodeField({
  value,
  onChange,
  smsCode,
  phone,
}: Props) {
  // The control stays pressable during the countdown. The send method itself decides: it asks for
  // a missing or incomplete number with a toast, and returns without a request while it is
  // counting.
  return (
    <InputRow
      value={value}
      onChange={onChange}
      placeholder="请输入验证码"
      keyboardType="phone-pad"
      textContentType="oneTimeCode"
      autoComplete={IS_IOS ? 'one-time-code' : 'sms-otp'}
      right={
        <Touchable onPress={() => void smsCode.send(phone)} style={styles.send}>
          <Text style={[styles.label, smsCode.isCounting && styles.counting]}>
            {smsCode.sendCapText}
          </Text>
        </Touchable>
      }
    />
  );
});

const styles = StyleSheet.create({
  send: { height: '100%', justifyContent: 'center', paddingLeft: 10 },
  label: { fontSize: 14, lineHeight: 20, color: colors.link },
  counting: { color: '#178FFF' },
});
