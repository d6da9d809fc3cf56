/*
 * Shows a draggable button that opens a contact link, and hides it when useIsWhite says no. The
 * caller learns of a tap through onContact.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { HEIGHT, IS_IOS } from '#/core/device/layout';
import { openContactLink } from '#/ui/detail/openContactLink';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Draggable } from '#/ui/scroll/Draggable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { useIsWhite } from '../useIsWhite';
import { useHomeInset } from './useHomeInset';

const CONTACT = 15;

/** What the list ends with, so that nothing lies under the button for good. */
export const ROOM_FOR_BUTTON = 120;

export const ConsultButton = observer(function ConsultButton({
  onContact,
}: {
  /**
   * Called after a tap, provided openContactLink answered with something truthy.
   */
  onContact: () => void;
}) {
  // Both hooks run before the early return, which keeps their order the same in every render.
  const inset = useHomeInset();
  if (!useIsWhite()) return null;
  // Y is counted from the top: with an inset of 34, iOS gets HEIGHT - 202, other platforms HEIGHT
  // - 178.
  return (
    <Draggable
      Y={HEIGHT - (IS_IOS ? 168 + inset : 178)}
      onPress={() => openContactLink(CONTACT) && onContact()}
      style={styles.button}
    >
      <SizedPicture source="orv-app/ai/teacherIcon-1.png" width={47} style={styles.face} />
      <Text numberOfLines={1} style={styles.label}>
        选校咨询
      </Text>
    </Draggable>
  );
});

/**
 * The negative margin pulls the label 8 up over the lower edge of the face.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  face: { borderWidth: 2, borderColor: colors.white, borderRadius: radii.pill },
  label: {
    width: 50,
    marginTop: -8,
    overflow: 'hidden',
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '500',
    color: '#6B3A08',
    textAlign: 'center',
    backgroundColor: '#FFDFA3',
  },
});
