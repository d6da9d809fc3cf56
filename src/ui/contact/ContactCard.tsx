/*
 * Draws the card that CallModal puts into its layer, with one of two faces chosen by `type`. On
 * success it introduces the partner who will answer and opens their link; on error it names the
 * consultant already assigned and offers the hotline. Both faces hide the card before they act,
 * while the cross goes through `onClose`, so the owner can tell a dismissal from an answer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { callHotline } from '#/core/device/callHotline';
import { adaptW } from '#/core/device/layout';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { X } from '../icons';
import { Portrait } from '../pictures/Portrait';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import type { AdviserAcquisition } from './contactRecords';
import { PartnerText } from './PartnerText';

/** "error": the student has a consultant already, whom the contact names. */
export type CallCardInfo = { type: 'success' | 'error'; contact: AdviserAcquisition };

/**
 * The two ways out differ in CallModal: `onClose` also records the dismissal of an error card,
 * `hide` closes without a record. Swapping them would count a call to the hotline as a dismissal.
 */
type Props = CallCardInfo & {
  /** Without an answer. */
  onClose: () => void;
  /** Before something follows. */
  hide: () => void;
};

export function ContactCard({ type, contact, onClose, hide }: Props) {
  // Drawing order matters: the gradient comes first to lie beneath the text, the cross last to
  // stay above the face and take its touches.
  return (
    <View style={styles.card}>
      <LinearGradient colors={['#DFEAFF', colors.white]} style={styles.ground} />
      {type === 'success' ? (
        <Partner contact={contact} hide={hide} />
      ) : (
        <Assigned contact={contact} hide={hide} />
      )}
      <Touchable aria-label="关闭" onPress={onClose} style={styles.close}>
        <X size={20} color={colors.faint} />
      </Touchable>
    </View>
  );
}

/**
 * The faces get no `onClose`, since whatever is tapped in them leads on to something.
 */
type FaceProps = Pick<Props, 'contact' | 'hide'>;

function Partner({ contact, hide }: FaceProps) {
  const { partner_name, partner_avatar, partner_level_desc, partner_position_desc } = contact;
  // CallModal opens this face only after it has found a link, so the fallback serves the type.
  // Without `hide` the card would still be up when the student comes back.
  const contactMe = () => {
    hide();
    stores.appStore.openHiddenWebview(contact.partner_custom_acquisition_url ?? '');
  };
  // Level and position are joined without a space, and a missing one adds nothing. PartnerText
  // then explains how this partner relates to the consultant who was tapped.
  return (
    <>
      <View style={styles.partner}>
        <Portrait
          uri={optimizedImage(partner_avatar, { width: AVATAR, height: AVATAR })}
          size={AVATAR}
        />
        <Text numberOfLines={1} style={styles.name}>
          {partner_name}
        </Text>
        <Text numberOfLines={1} style={styles.badge}>
          {`${partner_level_desc ?? ''}${partner_position_desc ?? ''}`}
        </Text>
      </View>
      <PartnerText
        position={contact.position_desc}
        name={contact.name}
        partner={contact.partner_name}
      />
      <Touchable onPress={contactMe} style={styles.button}>
        <Text style={styles.buttonText}>联系我</Text>
      </Touchable>
    </>
  );
}

function Assigned({ contact, hide }: FaceProps) {
  // Nothing waits for the call, so the card goes whether or not it comes about.
  const call = () => {
    hide();
    void callHotline();
  };
  return (
    <>
      <Text style={styles.assigned}>
        已为您分配留学咨询顾问
        <Text style={styles.assignedName}>{` ${contact.partner_name ?? ''} `}</Text>
        老师，请等待顾问老师和您联系。
      </Text>
      <Text style={styles.note}>如需更换老师进行咨询，请联系客服 </Text>
      <Touchable onPress={call} style={styles.hotline}>
        <Text style={styles.hotlineText}>{config.hotline}</Text>
      </Touchable>
    </>
  );
}

/**
 * Serves as both the requested picture size and the drawn size, so the two can't drift apart.
 */
const AVATAR = 32;

/**
 * The cross takes 44 from the card's right edge, 20 of icon and 12 of padding on either side. The
 * card's padding of 20 and the partner row's right margin of 24 add up to the same, which keeps
 * the badge clear of it. A long name shrinks before it pushes the badge out.
 */
const styles = StyleSheet.create({
  card: {
    width: 310,
    padding: 20,
    borderRadius: radii.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 100 },
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
  partner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginRight: 24,
    marginBottom: 16,
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  badge: {
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 11,
    lineHeight: 20,
    color: '#8A5A1B',
    backgroundColor: '#FBE3B5',
    overflow: 'hidden',
  },
  button: {
    height: 44,
    marginTop: 20,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
  assigned: { marginTop: 22, fontSize: adaptW(14), lineHeight: adaptW(25), color: colors.title },
  assignedName: { fontSize: adaptW(16), fontWeight: '600', backgroundColor: '#FFE9A8' },
  note: { marginTop: 16, fontSize: adaptW(13), lineHeight: 20, color: colors.faint },
  hotline: { alignSelf: 'flex-start', paddingVertical: 8 },
  hotlineText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.brand },
});
