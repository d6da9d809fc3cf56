import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { HeaderV2 } from '../header/HeaderV2';
import { type LoadingStatus, LoadingView } from '../loading/LoadingView';
import { colors } from '../theme';

type Props = {
  /** A header with this title. */
  title?: string;
  /** A header of the screen's own, in place of that one. */
  header?: ReactNode;
  status?: LoadingStatus;
  onRefresh?: (event: GestureResponderEvent) => void;
  children?: ReactNode;
};

/** The frame of a plain screen: header, and below it the body or what stands for it while it loads. */
export function Page({ title = '', header, status = 'success', onRefresh, children }: Props) {
  return (
    <View style={styles.page}>
      {header ?? <HeaderV2 title={title} />}
      <LoadingView loadingStatus={status} onRefresh={onRefresh}>
        {children}
      </LoadingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
