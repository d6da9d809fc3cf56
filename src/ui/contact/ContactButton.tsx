/*
 * Draws the pill that invites the student to add a consultant, worded by the consultant's position
 * and showing how many have consulted them.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { WIDTH } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Props = {
  /**
   * Compared whole with the words for a consulting adviser; a null or a numeric code gets the 企业微信
   * wording.
   */
  position?: Id | null;
  /** How many have consulted them. */
  talks?: Id | null;
  onPress: () => void;
};

/** Stands beside a consultant at the foot of a page. */
export const ContactButton = ({ position, talks, onPress }: Props) => (
  <Touchable onPress={() => onPress()} style={styles.button}>
    <Text style={styles.label}>
      {position === '咨询顾问老师' ? '添加微信立即咨询' : '添加企业微信'}
    </Text>
    <Text style={styles.talks}>{`已有${talks ?? 0}位用户咨询`}</Text>
  </Touchable>
);

/**
 * The width follows the screen: 180 on one 400 wide.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    width: WIDTH * 0.45,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  talks: { fontSize: 10, lineHeight: 14, color: colors.brandSoft },
});
