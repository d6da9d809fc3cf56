import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { RefreshCw } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { bubbleStyles } from '../answer/bubbleStyles';
import { Chips } from '../Chips';
import { type Conversation, MORE_PREFERENCES } from './Conversation';

const LAST_CHIP = { value: MORE_PREFERENCES, title: '设置更多个人偏好' };

/** The ways to the next turn. */
export const ProgramPreference = observer(function ProgramPreference({
  conversation,
}: {
  conversation: Conversation;
}) {
  const { step, planValue } = conversation;
  return (
    <>
      <View style={styles.buttons}>
        <Touchable onPress={() => void conversation.handleReload()} style={styles.pill}>
          <Text style={[BaseStyle.f12, BaseStyle.baseColor]}>重新推荐</Text>
          <RefreshCw size={12} color={colors.brand} />
        </Touchable>
        <Touchable onPress={conversation.handleShowMore} style={styles.pill}>
          <Text style={[BaseStyle.f12, BaseStyle.baseColor]}>去设置更多个人偏好</Text>
        </Touchable>
      </View>
      {step && (
        <View style={[bubbleStyles.bubble, styles.card]}>
          <Text style={bubbleStyles.text}>您对方案偏好是？</Text>
          <Chips
            options={[...(step.config ?? []), LAST_CHIP]}
            chosen={planValue}
            onPress={({ value }) => conversation.onSelectPlan(value)}
          />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 12 },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 14,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  card: { gap: 10, marginTop: 12 },
});
