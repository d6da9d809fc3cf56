import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { BAND, TITLE } from './pageLayout';

/** A grey band, and the title of the block that follows. */
export const SectionHead = ({ title, keyword }: { title: string; keyword?: string }) => (
  <>
    <View style={styles.band} />
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {keyword?.trim() ? `${title} - ` : title}
        <Text style={styles.keyword}>{keyword}</Text>
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  band: { height: BAND, backgroundColor: '#F7F7F7' },
  row: { height: TITLE, justifyContent: 'center', paddingHorizontal: PD_14 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  keyword: { color: colors.brand },
});
