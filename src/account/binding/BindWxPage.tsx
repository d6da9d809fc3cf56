import { StyleSheet } from 'react-native';
import { UMShareModule } from '#/core/native/modules';
import { IS_IOS } from '#/core/platform';
import { toast } from '#/core/toast';
import { useUserStore } from '#/core/useStores';
import { navigateReplace } from '#/navigation/newRouteTo';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useWhenOnTop } from '../gate/useWhenOnTop';

const AUTHORISED = IS_IOS ? 200 : 0;

/** Asks WeChat who the student is there. The phone number, proved anew, then ties both accounts. */
export function BindWxPage() {
  const userStore = useUserStore();
  const whenOnTop = useWhenOnTop();

  const authorise = () =>
    UMShareModule.auth(2, (status, identity) => {
      if (status !== AUTHORISED) {
        toast.error('绑定失败，请重试');
        return;
      }
      const { unionid, iconurl: avatar, name: nicker } = identity;
      const phone = userStore.info?.mobile ?? '';
      whenOnTop(() => navigateReplace('bindphonepage', { unionid, avatar, nicker, phone }));
    });

  return (
    <Page>
      <Text style={styles.title}>绑定微信</Text>
      <Touchable onPress={authorise} style={styles.button}>
        <Text style={styles.label}>绑定微信</Text>
      </Touchable>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 60,
    fontSize: 24,
    lineHeight: 34,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  button: {
    height: 46,
    marginTop: 60,
    marginHorizontal: 24,
    borderRadius: 23,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#1AAD19',
  },
  label: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.white },
});
