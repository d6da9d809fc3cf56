/*
 * Takes the feed's place while nobody is logged in, and starts the login at a press. The caller's
 * callback is handed to the store's `login`, so it is not run by the press itself.
 */
import { StyleSheet, View } from 'react-native';
import { stores } from '#/core/state/stores';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Has no state and doesn't close itself. `Follow` watches the token in the user store and draws
 * the feed instead as soon as there is one.
 */
export const LoginGuide = ({ onLoginSuccess }: { onLoginSuccess: () => void }) => (
  <View style={styles.page}>
    <SizedPicture source="orv-app/follow/welcome.png" width={200} height={160} />
    <Text style={styles.title}>欢迎登录Orvane留学</Text>
    <Text style={styles.text}>立即探索登录开启您的留学圆梦之旅吧~</Text>
    <Touchable
      onPress={() => void stores.onePassStore.login('', onLoginSuccess)}
      style={styles.button}
    >
      <Text style={styles.label}>立即登录</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 8, paddingBottom: 100 },
  title: { marginTop: 8, fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.title },
  text: { fontSize: 13, lineHeight: 18, color: colors.faint },
  button: {
    marginTop: 20,
    paddingHorizontal: 64,
    paddingVertical: 11,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
