/*
 * Tells a visitor why referrals are closed and offers one way on: a student with a token is led to
 * the services, anybody else to the login. It reads the user store itself, and as an observer it
 * changes its text and button when the student logs in. Whether it is shown at all is up to the
 * caller.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

const STUDENT = {
  text: '您还不是Orvane留学签约学员',
  button: '了解Orvane服务项目',
  to: 'serviceV2',
};
const GUEST = { text: 'Orvane签约学员专属', button: '马上登录查看', to: 'login' };

/** What stands in the place of referrals for everybody but signed clients. */
export const ClientGate = observer(function ClientGate() {
  // Goes by the token, so user info without one still counts as a guest.
  const { text, button, to } = useUserStore().info?.token ? STUDENT : GUEST;
  return (
    <View style={styles.gate}>
      <Text style={styles.text}>{text}</Text>
      <Touchable onPress={() => newRouteTo(to)} style={styles.button}>
        <Text style={styles.label}>{button}</Text>
      </Touchable>
    </View>
  );
});

/**
 * `flex: 1` fills the box around it, so the parent has to give that box a height.
 */
const styles = StyleSheet.create({
  gate: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 20,
    backgroundColor: colors.white,
  },
  text: { fontSize: 18, lineHeight: 25, color: colors.faint },
  button: {
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.deepBlue,
    borderRadius: radii.pill,
  },
  label: { fontSize: 16, lineHeight: 22, color: colors.deepBlue },
});
