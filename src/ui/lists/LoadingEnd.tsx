import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TurningDots } from '../loading/TurningDots';
import { Text } from '../text/Text';

type Props = {
  /** The list is complete. */
  end?: boolean;
  /** It may still grow. */
  loading?: boolean;
  /** Whether the list has rows already: an empty one loads without words. */
  text?: unknown;
  endText?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** The foot of a list inside a longer page. Lists that fill a screen have `LoadMoreFooter`. */
export function LoadingEnd({ end, loading, text, endText, wrapperStyle }: Props) {
  if (end) {
    return (
      <View style={[styles.row, styles.end, wrapperStyle]}>
        <Text style={styles.text}>{endText || '没有更多数据了'}</Text>
      </View>
    );
  }
  return (
    loading && (
      <View style={[styles.row, styles.loading, !text && styles.alone]}>
        <TurningDots size={19} />
        {Boolean(text) && <Text style={styles.text}>正在加载中</Text>}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 10,
  },
  end: { height: 40 },
  loading: { height: 30 },
  alone: { marginTop: 20 },
  text: { fontSize: 12, color: '#8c8c8c' },
});
