/*
 * Offers the logins that need no typing, as round buttons under a heading, and renders nothing
 * when neither is available. WeChat depends on the server's config, the other on the carrier in
 * onePassStore; taps go straight to the form.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stores } from '#/core/state/stores';
import { useAppStore } from '#/core/state/useStores';
import { CardSim, type Icon as IconComponent, MessageCircle } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { LoginForm } from './LoginForm';

/** WeChat, where the server lets it, and the carrier's page, where the phone has a carrier. */
export const OtherLogins = observer(function OtherLogins({ form }: { form: LoginForm }) {
  // Read on each render, so the WeChat button follows a config that arrives late.
  const { config } = useAppStore().config;
  // Read once on mounting: a carrier that becomes known later does not make a button appear while
  // the page is open.
  const [carrier] = useState(() => stores.onePassStore.mobileType);
  // Number lets both 1 and '1' pass; a missing setting becomes NaN and hides the button.
  const hasWechat = Number(config['login-setup']) === 1;
  if (!hasWechat && !carrier) return null;

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <View style={styles.line} />
        <Text style={styles.title}>其他登录方式</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.ways}>
        {hasWechat && (
          <Way Icon={MessageCircle} name="微信" color="#1AAD19" onPress={form.onWxLogin} />
        )}
        {carrier !== '' && (
          <Way Icon={CardSim} name={carrier} color={colors.brand} onPress={form.loginWithOneKey} />
        )}
      </View>
    </View>
  );
});

type WayProps = { Icon: IconComponent; name: string; color: string; onPress: () => void };

/**
 * The name serves twice: 微信 is the caption, and 微信登录 the label for screen readers, by which the
 * tests find the button.
 */
function Way({ Icon, name, color, onPress }: WayProps) {
  return (
    <Touchable aria-label={`${name}登录`} onPress={onPress} style={styles.way}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon size={22} color={colors.white} />
      </View>
      <Text style={styles.name}>{name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { width: 44, height: StyleSheet.hairlineWidth, backgroundColor: '#C9CFDA' },
  title: { fontSize: 12, lineHeight: 17, color: colors.faint },
  ways: { flexDirection: 'row', gap: 36 },
  way: { alignItems: 'center', gap: 4 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    justifyContent: 'center',
    alignItems: 'center',
  },
  name: { fontSize: 11, lineHeight: 15, color: colors.faint },
});
