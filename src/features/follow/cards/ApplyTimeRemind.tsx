/*
 * Announces that applications open or close soon, with the server's own sentence in a box below
 * the label. Without that sentence only the label remains.
 */
import { StyleSheet, View } from 'react-native';
import type { ReminderContent } from '#/account/types';
import { adaptW } from '#/core/device/layout';
import { Clock } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { cardStyles, RISE } from './cardStyles';

export function ApplyTimeRemind({ info }: CardProps<ReminderContent>) {
  const { tip_type, content } = info.content ?? {};
  // Anything other than 'start', a missing type included, is shown as a deadline, in the `RISE`
  // colour and with the word 截止.
  const isStart = tip_type === 'start';
  return (
    <View style={cardStyles.body}>
      <CardLabel icon={Clock} color={isStart ? colors.brand : RISE}>
        申请时间{isStart ? '开始' : '截止'}提醒
      </CardLabel>
      {Boolean(content) && (
        <View style={cardStyles.box}>
          <Text style={styles.text}>{content}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: adaptW(20), color: colors.title },
});
