import { StyleSheet } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { Plus } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

const GREY = '#AAACB0';

/** Shows what its owner knows: following itself is the owner's work. */
export const FollowButton = ({
  isFollow,
  onPress,
}: {
  isFollow?: unknown;
  onPress: () => void;
}) => (
  <Touchable
    onPress={() => onPress()}
    hitSlop={10}
    style={[styles.pill, isFollow ? styles.outlined : styles.filled]}
  >
    {!isFollow && <Plus size={12} strokeWidth={2.5} color={colors.white} />}
    <Text style={[BaseStyle.f12, { color: isFollow ? GREY : colors.white }]}>
      {isFollow ? '已关注' : '关注'}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 1,
    width: 54,
    height: 24,
    borderRadius: 12,
  },
  filled: { backgroundColor: colors.brand },
  outlined: { borderWidth: 1, borderColor: GREY },
});
