/*
 * Edits the nickname in a local draft and sends it through saveProfile when the header's button is
 * pressed. The draft is checked before any request goes out. A refusal or a thrown error becomes a
 * toast and keeps the page open with the draft; only code 0 leads back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorMessage } from '#/api/client/getErrorMessage';
import { watchSession } from '#/core/state/inThisSession';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { useGoBack } from '#/ui/page/useGoBack';
import { colors } from '#/ui/theme';
import { InputRow } from '../phone/InputRow';
import { saveProfile } from './saveProfile';

const LONGEST_NAME = 12;

export const NickerPage = observer(function NickerPage() {
  const { info } = useUserStore();
  // Read from the store once, at mounting, so a later change of info doesn't overwrite what is
  // being typed.
  const [nicker, setNicker] = useState(info?.nicker ?? '');
  const leave = useGoBack();

  const onSaveNicker = async () => {
    if (!nicker) return toast.info('昵称不能为空！！');
    // The length counts UTF-16 units, so twelve Chinese characters usually fit, while a simple
    // emoji takes two.
    if (nicker.length > LONGEST_NAME) return toast.info(`昵称不能超过${LONGEST_NAME}位！`);
    // Taken before the request, so that an answer arriving in another session neither shows a
    // toast nor leaves the page.
    const isSameStudent = watchSession();
    try {
      const { code, message } = await saveProfile({ nicker });
      if (!isSameStudent()) return;
      if (code !== 0) return toast.error(message);
      toast.info('昵称修改成功！');
      leave();
    } catch (error) {
      toast.error(getErrorMessage(error));
    }
  };

  return (
    <View style={styles.page}>
      <CustomHeader title="修改昵称" rightBtn="保存" onPressRight={onSaveNicker} />
      <View style={styles.row}>
        <InputRow autoFocus value={nicker} onChange={setNicker} placeholder="请输入昵称" />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: { marginTop: 10, paddingHorizontal: 14, backgroundColor: colors.white },
});
