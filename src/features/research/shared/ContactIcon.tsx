import { StyleSheet } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';

export const ContactIcon = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label="咨询" onPress={() => onPress()} style={styles.room}>
    <SizedPicture source="mobile/adviser/contact.png" width={18} />
  </Touchable>
);

/** Room for a finger, which takes none from the line that the icon stands in. */
const styles = StyleSheet.create({ room: { margin: -8, padding: 8 } });
