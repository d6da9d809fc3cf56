/*
 * Starts the binding for a student who is signed in already. A press opens WeChat's authorisation;
 * success leads on to the phone screen, failure shows a toast and stays here for another try.
 */
import { StyleSheet } from 'react-native';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import { Page } from '#/ui/page/Page';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { authoriseWechat } from './authoriseWechat';

/** Asks WeChat who the student is there. The phone number, proved anew, then ties both accounts. */
export function BindWxPage() {
  const userStore = useUserStore();
  const whenOnTop = useWhenOnTop();

  const authorise = () =>
    authoriseWechat(
      () => {
        // Read when WeChat answers, to fill in the number on the next screen; empty if the record
        // has none.
        const phone = userStore.info?.mobile ?? '';
        // Replaces this screen, so that finishing or going back there doesn't return here. The
        // identity isn't passed along: the phone screen takes it from `authoriseWechat`.
        whenOnTop(() => navigateReplace('bindphonepage', { phone }));
      },
      () => toast.error('绑定失败，请重试'),
    );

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
