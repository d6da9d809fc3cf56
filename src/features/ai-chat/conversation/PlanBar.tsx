import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14 } from '#/core/device/layout';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from '../Button';
import { PLAN_CAPACITY, type Plan } from '../Plan';
import type { Conversation } from './Conversation';

type Props = { conversation: Conversation; plan: Plan; onPress: () => void };

export const PlanBar = observer(function PlanBar({
  conversation: { dialog },
  plan,
  onPress,
}: Props) {
  return (
    <>
      <View style={styles.bar}>
        <View style={styles.student}>
          <Text numberOfLines={1} style={[BaseStyle.f14, BaseStyle.w6, styles.school]}>
            {dialog?.cust_school_name}
          </Text>
          {dialog && (
            <View style={BaseStyle.row}>
              <Text numberOfLines={1} style={[BaseStyle.f12, styles.fact, styles.major]}>
                {dialog.cust_major_name}
              </Text>
              <View style={styles.divider} />
              <Text style={[BaseStyle.f12, styles.fact]}>{dialog.cust_gpa}分</Text>
            </View>
          )}
        </View>
        <Button
          icon={<SizedPicture source="orv-app/ai/plan.png" width={16} />}
          label={
            <>
              我的选校方案{' '}
              <Text style={styles.count}>{`( ${plan.myChoiceList.length}/${PLAN_CAPACITY} )`}</Text>
            </>
          }
          size={14}
          onPress={onPress}
          style={styles.button}
        />
      </View>
      <BottomSafeSpacer />
    </>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: PD_14,
    backgroundColor: colors.white,
  },
  student: { flex: 1, gap: 2 },
  school: { color: colors.title },
  fact: { color: colors.faint },
  major: { flexShrink: 1, maxWidth: '75%' },
  divider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: colors.line },
  button: { paddingHorizontal: 14 },
  count: { fontSize: 12, fontWeight: '400' },
});
