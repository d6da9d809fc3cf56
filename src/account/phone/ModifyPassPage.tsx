/*
 * Collects a phone number, an SMS code and a new password, and sends them in one request. The
 * three fields live here as plain state, while the dialling code comes from the shared store and
 * the countdown from useSmsCode. Lengths decide whether the button works, and the characters of
 * the password are checked on saving. After a success the page stays for a moment and then closes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { api } from '#/api/catalogue';
import { useAcodeStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { FormButton } from './FormButton';
import { FormPage } from './FormPage';
import { PasswordField } from './PasswordField';
import { PhoneField } from './PhoneField';
import { bareNumber, showCap } from './phoneNumber';
import { SmsCodeField } from './SmsCodeField';
import { useSmsCode } from './useSmsCode';

const SMS_WORDS = {
  again: '重新获取',
  noNumber: '请输入手机号！',
  sent: '验证码已发送，有效期30分钟',
  refused: '获取验证码错误:',
};

/** Letters and digits, and some of both. */
const PASSWORD = /^(?=.*[a-z])(?=.*\d)[a-z\d]+$/i;

/** Long enough to read that it worked. */
const STAY = 800;

/** Gives the account of a phone number a new password. The student logs in with it afterwards. */
export const ModifyPassPage = observer(function ModifyPassPage() {
  const [phone, setPhone] = useState('');
  const [captcha, setCaptcha] = useState('');
  const [pass, setPass] = useState('');
  const smsCode = useSmsCode(SMS_WORDS);
  const { code: areaCode } = useAcodeStore();

  // Length alone turns the button on: "student" with its 7 letters passes here and is turned down
  // on saving, with a toast that names the reason.
  const isLongEnough = pass.length >= 6 && pass.length <= 30;
  const isComplete = showCap(phone, areaCode) && captcha.length >= 6 && isLongEnough;

  const { submit: onSave, isSending } = useSubmit(async (leave) => {
    if (!PASSWORD.test(pass)) {
      toast.info('密码仅支持字母和数字，请勿输入特殊字符！');
      return;
    }
    // Alone of all requests, this one takes the number without its dialling code.
    const fields = { mobile: bareNumber(phone, areaCode), captcha, password: pass };
    // For +86 and "138 0013 8000" the mobile field is "13800138000", where the request for the SMS
    // code carries "86-13800138000".
    const { code, message } = await api.updatePassword(fields);
    // After a refusal the page stays open with its fields as typed, so that a wrong code can be
    // corrected.
    if (code !== 0) {
      toast.error(message);
      return;
    }
    toast.info('密码修改成功！');
    // The pause is part of the submission, so leave runs at its end and a second press meanwhile
    // sends nothing.
    await clock.sleep(STAY);
    leave();
  });

  return (
    <FormPage
      title="设置密码"
      header={
        <CustomHeader
          withClose
          rightBtn="帮助"
          onPressRight={() => RootNavigation.navigate('help')}
          style={{ backgroundColor: 'transparent' }}
        />
      }
    >
      <PhoneField isGrouped value={phone} onChange={setPhone} />
      <SmsCodeField value={captcha} onChange={setCaptcha} smsCode={smsCode} phone={phone} />
      <PasswordField
        value={pass}
        onChange={setPass}
        placeholder="密码长度6-30位，字母+数字"
        autoComplete="new-password"
      />
      <FormButton isReady={isComplete} disabled={!isComplete || isSending} onPress={onSave}>
        保存
      </FormButton>
    </FormPage>
  );
});
