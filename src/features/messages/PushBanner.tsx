/*
 * Shows a strip that leads to the phone's notification settings, and hides it once notifications
 * prove to be on or the student closes it. Both ways end in the same local state, so a closed
 * banner may return when the component is mounted again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPushIsOpen } from '#/core/native/getPushIsOpen';
import { systemApp } from '#/core/native/systemApp';
import { openPushSetting } from '#/core/native/systemSettings';
import { X } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Invites the student to switch notifications on. It asks the phone once a visit. */
export function PushBanner() {
  // Starts visible where the system app has notifications, before the phone has answered.
  const [isShown, setShown] = useState(systemApp.hasNotifications);
  // Only a positive answer hides the banner; a failed one leaves it as it is. Coming back from the
  // settings doesn't ask again, as the effect runs on mount only.
  useEffect(() => {
    getPushIsOpen().then(
      (isOpen) => isOpen && setShown(false),
      () => {},
    );
  }, []);

  // Stands after the hooks, which must run in the same order on every render.
  if (!isShown) return null;
  return (
    <View style={styles.banner}>
      <Touchable aria-label="关闭" onPress={() => setShown(false)} style={styles.close}>
        <X size={16} color={colors.faint} />
      </Touchable>
      <Text style={styles.text}>开启消息通知权限，接收重要消息，随时了解最新资讯和活动信息。</Text>
      <Touchable onPress={() => void openPushSetting()} style={styles.open}>
        <Text style={styles.link}>{'去开启 >'}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', backgroundColor: colors.brandSoft },
  close: { justifyContent: 'center', paddingLeft: 16, paddingRight: 10 },
  text: { flex: 1, paddingVertical: 8, fontSize: 12, lineHeight: 17, color: colors.text },
  open: { justifyContent: 'center', paddingLeft: 12, paddingRight: 20 },
  link: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: colors.link },
});
