/*
 * Renders its children for everyone and, while the user store has no `info`, covers them with a
 * veil that holds a prompt and a button. As an observer it renders again by itself when `info`
 * changes, so the parent needn't do anything to lift the veil.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';

/**
 * `onPress` is called by the veil's button alone. The children are mounted for guests too, so
 * their effects run before any login.
 */
type Props = { onPress: () => void; children: ReactNode };

/** Lays a veil with a way to log in over content that guests may only glimpse. */
export const LoginView = observer(function LoginView({ onPress, children }: Props) {
  // Has to be read during this render, for MobX tracks only what an observer reads while
  // rendering.
  const { info } = useUserStore();
  return (
    <View>
      {children}
      {!info && (
        <View style={styles.veil}>
          <View style={styles.panel}>
            <Text style={styles.text}>更多信息登录后可见</Text>
            <Touchable onPress={onPress} style={styles.button}>
              <Text style={styles.label}>马上登录</Text>
            </Touchable>
          </View>
        </View>
      )}
    </View>
  );
});

/**
 * The veil takes its height from the children through `top` and `bottom`, but its width from
 * `WIDTH` and not from the parent.
 */
const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: WIDTH,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  /** The content's own words would show between these. */
  panel: {
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.m,
    paddingHorizontal: spaces.xl,
    borderRadius: radii.l,
    backgroundColor: '#262626F2',
  },
  text: { fontSize: 15, lineHeight: 21, color: colors.white },
  button: {
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radii.pill,
  },
  label: { fontSize: 14, lineHeight: 20, color: colors.white },
});
