import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Picture } from '#/ui/pictures/Picture';

/** Lies over the top right corner of a case from the reader's own university. */
export const SameSchoolBadge = () => (
  <Picture source={contentUrl('orv-app/univ/same-school.png')} style={styles.badge} />
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: 0, zIndex: 1, width: 52, height: 58 },
});
