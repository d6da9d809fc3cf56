/*
 * Lists the saving hints of one country under a picture heading. A country without an entry in
 * countryHints still gets the heading and the box with its picture, only no rows.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';
import type { CostReport } from '../records';
import { countryHints } from './countryHints';

/**
 * The lookup goes by string, so the id is converted first: a numeric 7 would not match a key '7'
 * in a map. The hint's text is also the row's key, so one country must not list the same hint
 * twice.
 */
export const SavingHints = ({ countryId }: { countryId: CostReport['country_id'] }) => (
  <View style={styles.section}>
    <CostPicture name="result_tips" alt="温馨提示" style={styles.header} />
    <View style={styles.box}>
      <CostPicture name="result_content_1" />
      {countryHints.get(String(countryId))?.map((hint) => (
        <View key={hint} style={styles.row}>
          <CostPicture name="result_tips_icon" style={styles.bullet} />
          <Text style={styles.hint}>{hint}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = createAdaptiveStyleSheet({
  section: { marginTop: 12, marginHorizontal: 14, marginBottom: 50 },
  header: { width: 347, height: 347 * 0.127 },
  box: { gap: adaptW(10), paddingVertical: 16 },
  row: { flexDirection: 'row', marginHorizontal: 16 },
  bullet: { width: 12, height: 12, marginTop: 4, marginRight: 7 },
  hint: { flex: 1, fontSize: 12, lineHeight: 20, color: palette.ink, textAlign: 'justify' },
});
