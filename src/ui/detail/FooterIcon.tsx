import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props = {
  /** A path of the content host. */
  icon: string;
  label: string;
  onPress: () => void;
};

/** A small button at the foot of a page: an icon over its name. */
export function FooterIcon({ icon, label, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <CacheImage key={icon} source={{ uri: contentUrl(icon) }} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: '100%', justifyContent: 'center', alignItems: 'center' },
  icon: { width: 24, height: 24 },
  label: { marginTop: 3, fontSize: 11, lineHeight: 15, color: colors.text },
});
