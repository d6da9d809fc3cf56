import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { TurningDots } from './TurningDots';

type Props = {
  /** How many items the list holds. An empty list has no foot. */
  length?: number;
  isEnd?: boolean;
  backgroundColor?: string;
  loadingText?: string;
  endText?: string;
};

/** The foot of a list that loads page by page. */
export function LoadMoreFooter({
  length,
  isEnd,
  backgroundColor,
  loadingText = '正在加载中...',
  endText = '没有更多数据了',
}: Props) {
  if (length === 0) return null;
  return (
    <View style={[styles.row, { backgroundColor: backgroundColor || colors.white }]}>
      {!isEnd && <TurningDots size={19} />}
      <Text style={styles.text}>{isEnd ? endText : loadingText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
  },
  text: { fontSize: 12, lineHeight: 19, color: colors.faint },
});
