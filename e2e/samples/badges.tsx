/*
 * Renders a sample page that shows two badge animations side by side, first with their defaults
 * and then at size 142, where one is told not to loop and the other not to start by itself.
 */
import { StyleSheet, View } from 'react-native';
import { MajorBadgeAnimation } from '#/ui/badges/MajorBadgeAnimation';
import { SameSchoolCaseBadgeAnimation } from '#/ui/badges/SameSchoolCaseBadgeAnimation';
import { Page } from '#/ui/page/Page';
import { Case } from './parts/Case';

export function Sample() {
  return (
    <Page title="徽章">
      <Case name="原大小">
        <View style={styles.row}>
          <MajorBadgeAnimation />
          <SameSchoolCaseBadgeAnimation />
        </View>
      </Case>
      <Case name="放大, 只播放一次, 不播放">
        <View style={styles.row}>
          <MajorBadgeAnimation size={142} loop={false} />
          <SameSchoolCaseBadgeAnimation size={142} autoPlay={false} />
        </View>
      </Case>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, padding: 20, backgroundColor: '#E9F0FA' },
});
