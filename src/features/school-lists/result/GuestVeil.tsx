/*
 * Lays a fade to white and a login button over the bottom of its parent, and leaves the login
 * itself to `onLogin`.
 */
import { StyleSheet, View } from 'react-native';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** Fades the foot of the result out for whoever isn't logged in. */
export const GuestVeil = ({ onLogin }: { onLogin: () => void }) => (
  <View style={styles.veil}>
    <Touchable activeOpacity={0.8} onPress={onLogin} style={styles.button}>
      <Text style={styles.label}>登录后查看全部内容</Text>
      <ChevronRight size={16} color={colors.white} />
    </Touchable>
  </View>
);

/**
 * The fade is fully white from 72% of 250, which is 180 points down. The button, 44 high with 10
 * below it, takes up 196 to 240 and so stands wholly on white.
 */
const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 250,
    justifyContent: 'flex-end',
    backgroundImage: 'linear-gradient(180deg, #FFFFFF00, #FFFFFF 72%)',
  },
  button: {
    height: 44,
    marginHorizontal: 12,
    marginBottom: 10,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 15, fontWeight: '500', color: colors.white },
});
