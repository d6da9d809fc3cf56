/*
 * Offers to turn notifications on, and leads to the system's settings for it. It keeps no state
 * and has no timer: it stays for as long as the parent draws it, which `Follow` does by
 * `showPushOpen`.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { openPushSetting } from '#/core/native/systemSettings';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { BellRing } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** Lies over the top of the feed for a moment, while notifications are off. */
export function PushPrompt({ post }: { post: PostRecord }) {
  // The settings are not waited for, so the press is recorded whatever the student does there.
  const open = () => {
    void openPushSetting();
    post({ button_id: ClickTypes.FollowOpenPush });
  };
  return (
    <View style={styles.card}>
      <BellRing size={28} color={colors.brand} fill={colors.brandSoft} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          院校动态更新抢先知
        </Text>
        <Text style={styles.text}>第一时间了解院校动态、项目变更</Text>
      </View>
      <Touchable onPress={open} style={styles.button}>
        <Text style={styles.label}>开启通知</Text>
      </Touchable>
    </View>
  );
}

/**
 * Being absolute, the card takes no room, and the rows don't jump when it comes or goes. The
 * button has no vertical padding: the label's line height of 30 gives its height.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 6,
    left: PD_14,
    right: PD_14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #1B3A7033',
  },
  words: { flex: 1, gap: 2 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  text: { fontSize: 12, lineHeight: 17, color: colors.faint },
  button: { paddingHorizontal: 12, borderRadius: radii.pill, backgroundColor: colors.brand },
  label: { fontSize: 13, lineHeight: 30, color: colors.white },
});
