import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = { of: 'unReadMessage' | 'mockExamUnreadCount' };

/** On the upper right corner of its parent. */
export const UnreadCount = observer(function UnreadCount({ of }: Props) {
  const count = useUserStore()[of];
  if (!(count > 0)) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
});

const styles = createAdaptiveStyleSheet({
  badge: {
    position: 'absolute',
    top: -7,
    right: -2,
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.danger,
  },
  count: { fontSize: 10, lineHeight: 16, textAlign: 'center', color: colors.white },
});
