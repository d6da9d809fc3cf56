/*
 * Renders one sentence in which the partner introduces themselves as the partner of the tapped
 * consultant, with both names highlighted.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { colors } from '../theme';

/**
 * A missing part leaves a gap in the sentence instead of the word "null".
 */
type Props = { position?: string | null; name?: string | null; partner?: string | null };

/** Why somebody else answers than the consultant who was tapped. */
export const PartnerText = ({ position, name, partner }: Props) => (
  <Text style={styles.text}>
    {`我是${position ?? ''}`}
    <Text style={styles.name}>{` ${name ?? ''} `}</Text>
    的搭档咨询顾问老师
    <Text style={styles.name}>{` ${partner ?? ''} `}</Text>
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 24, color: colors.text },
  name: { fontWeight: '600', color: colors.brand },
});
