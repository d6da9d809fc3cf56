/*
 * Lays out one field of the form: a head row with the label, and the input below it as `children`.
 * It keeps no state and checks nothing: `isRequired` only draws the asterisk, while the form
 * decides on submitting what is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { leadPicture } from './leadPicture';

type Props = { label: string; isRequired?: boolean; tag?: string; children: ReactNode };

export const LeadField = ({ label, isRequired = false, tag, children }: Props) => (
  <View style={styles.field}>
    <View style={styles.head}>
      <Text style={styles.label}>{label}</Text>
      {isRequired && <CacheImage source={leadPicture('asterisk')} style={styles.mark} />}
      {tag && <Text style={styles.tag}>{tag}</Text>}
    </View>
    {children}
  </View>
);

/**
 * The gap between stacked fields is each field's own bottom margin, so the last one leaves 12
 * below it too.
 */
const styles = StyleSheet.create({
  field: { marginBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  mark: { width: 8, height: 8, marginLeft: 3 },
  tag: {
    marginLeft: 6,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    fontSize: 10,
    lineHeight: 16,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
});
