/*
 * Shows a sheet that rises from the bottom with the profile of whoever the student is to add, and
 * reports how they answer. The owner passes in the layer and keeps its state; the sheet holds
 * nothing but the chosen answer. A button stores the answer and starts the closing, and the answer
 * is acted on when the layer reports that it is hidden. So what follows never opens over a sheet
 * that is still moving.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW, WIDTH } from '#/core/device/layout';
import { MessagesSquare, X } from '../icons';
import { Layer } from '../layers/Layer';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { usePressGuard } from '../usePressGuard';
import type { PreGuideProfile } from './contactRecords';
import { PartnerText } from './PartnerText';
import type { useContactLayer } from './useContactLayer';

/** `onConfirm` runs once the sheet has gone. */
export type Invitation = { profile: PreGuideProfile; onConfirm: () => void };

/**
 * CallModal creates the layer and opens it with an Invitation, and its `record` adds the page
 * number to each click.
 */
type Props = {
  layer: ReturnType<typeof useContactLayer<Invitation>>;
  record: (clickType: number, module_name: string) => void;
};

/** Invites the student to add a consultant in WeChat, before the other app opens. */
export function PreGuideModal({ layer, record }: Props) {
  const { isOpen, value: invitation, close, onHidden } = layer;
  // A ref, since the answer has to outlast the renders of the closing and needs none of its own.
  // It isn't emptied after use: when the owner closes the sheet by itself, an earlier answer may
  // run again, and CallModal's check for the latest tap turns it into nothing. An `onConfirm` from
  // elsewhere needs such a check too.
  const answer = useRef<(() => void) | undefined>(undefined);

  // Both answers are recorded under the same module name, and the click type tells them apart.
  // Without `act` the stored answer becomes undefined, so a cancel also wipes out an earlier
  // confirmation.
  const choose = (clickType: number, act?: () => void) => {
    record(clickType, '点击前往添加');
    answer.current = act;
    close();
  };
  const confirm = usePressGuard(() => choose(ClickTypes.ConsultantPopAdd, invitation?.onConfirm));
  // Shared by the cross, the backdrop and the back gesture, so all three are recorded alike.
  const cancel = () => choose(ClickTypes.ConsultantPopClose);

  return (
    <Layer
      isOpen={isOpen}
      motion="rise"
      onBackdrop={cancel}
      onBack={cancel}
      onHidden={() => {
        // Frees the layer's lock on pop-ups. It stands first so that the lock is released even if
        // the answer throws.
        onHidden();
        answer.current?.();
      }}
    >
      {invitation && (
        <View style={styles.panel}>
          <LinearGradient colors={['#DFEAFF', colors.white]} style={styles.ground} />
          <Profile {...invitation.profile} />
          <Touchable onPress={() => confirm()} style={styles.button}>
            <Text style={styles.buttonText}>点击前往添加</Text>
          </Touchable>
          <Touchable aria-label="关闭" onPress={cancel} style={styles.close}>
            <X size={22} color={colors.faint} />
          </Touchable>
          <BottomSafeSpacer />
        </View>
      )}
    </Layer>
  );
}

/**
 * In mode 2 the person shown is a partner, so PartnerText names the tapped consultant as well; in
 * mode 1 a plain invitation is enough. Name and position are left out when empty, which spares the
 * sheet an empty badge.
 */
function Profile({ avatar, name, position, mode, adviserName, adviserPosition }: PreGuideProfile) {
  // With `||` an empty address falls back to the logo too, not just a missing one.
  const address = avatar || contentUrl('orv-app/share-logo.png');
  const portrait = optimizedImage(address, { width: AVATAR, height: AVATAR });
  // The grey disc lies under the portrait and shows until it has loaded. The key makes a new image
  // for a new address, so one person's face doesn't linger under another's name.
  return (
    <>
      <View>
        <LinearGradient colors={['#F2F4F7', '#D5DAE3']} style={styles.disc}>
          <CacheImage key={portrait} source={{ uri: portrait }} style={styles.disc} />
        </LinearGradient>
        <View style={styles.mark}>
          <MessagesSquare size={13} color={colors.white} />
        </View>
      </View>
      {!!name && <Text style={styles.name}>{name}</Text>}
      {!!position && <Text style={styles.position}>{position}</Text>}
      <View style={styles.text}>
        {mode === 2 ? (
          <PartnerText position={adviserPosition} name={adviserName} partner={name} />
        ) : (
          <Text style={styles.invitation}>添加我的微信立即咨询</Text>
        )}
      </View>
    </>
  );
}

/**
 * Both constants must stand above the styles, which read them as soon as the module loads.
 */
const AVATAR = adaptW(72);
/**
 * The height is 13% of the width: on a screen 400 wide the button measures 320 by 41.6.
 */
const BUTTON = { width: WIDTH * 0.8, height: WIDTH * 0.8 * 0.13 };

/**
 * The panel clips its gradient to the rounded top corners. The mark sits 2 outside the portrait's
 * box, and its white border of 2 sets it off from the picture.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingTop: 28,
    paddingBottom: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 160 },
  close: { position: 'absolute', top: 0, right: 0, padding: 14 },
  disc: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  mark: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 24,
    height: 24,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 12,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.good,
  },
  name: { marginTop: 12, fontSize: 22, lineHeight: 30, fontWeight: '600', color: colors.title },
  position: {
    height: adaptW(24),
    marginTop: 8,
    paddingHorizontal: adaptW(12),
    borderRadius: adaptW(12),
    fontSize: 12,
    lineHeight: adaptW(24),
    fontWeight: '600',
    color: '#8A5A1B',
    backgroundColor: '#FBE3B5',
    overflow: 'hidden',
  },
  text: { marginTop: 16, marginBottom: 24, paddingHorizontal: 36 },
  invitation: { fontSize: 16, lineHeight: 24, color: colors.text },
  button: {
    ...BUTTON,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
