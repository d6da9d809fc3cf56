/*
 * Puts the page's name and the student's masked number over a ready-made picture and offers a
 * call. The push store decides when it is due, and both ways out go through its `closeMission3`,
 * with true for a call and without it for a refusal. The component keeps no state of its own about
 * whether it is open.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { createAdaptiveStyleSheet, scale } from '#/core/device/layout';
import { globals } from '#/core/settings/globals';
import { useUserStore } from '#/core/state/useStores';
import { CircleX } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import type { MissionPage } from './missionRules';
import { isPhonePopupDue } from './phoneMissions';
import { usePushStore } from './usePushStore';

/**
 * Without `pageInfo` the card falls back to the kind 'univ', with no logo and an empty name.
 */
type Props = { pageInfo?: MissionPage; onHidden: () => void };

/** "138****8000". What isn't a plain mobile number of eleven digits stays as it is. */
const masked = (mobile?: number | string | null) =>
  String(mobile ?? '').replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2');

/**
 * Offers a call after some visits of detail pages. The back key is the page's: the pop-up belongs to the page and
 * goes with it.
 */
export const PhoneConsultModal = observer(function PhoneConsultModal({
  pageInfo = {},
  onHidden,
}: Props) {
  const pushStore = usePushStore();
  const { info } = useUserStore();
  // Worked out from the store at each render, so a change there opens or closes the layer.
  const isVisible = isPhonePopupDue(pushStore);
  useModalLock('mission3-phone-modal', true, { blockScheduler: false });
  useLayerReport('phone_modal_view', isVisible);
  // Accepting sends a request to the server, so repeated taps go through the guard. The refusal
  // below calls the store directly.
  const confirm = usePressGuard(() => pushStore.closeMission3(true), 600, 'run');

  // The kind chooses the picture: 'major' gives bg-phone-major.png. A kind other than 'univ' and
  // 'major' gets its own picture but no name on it.
  const { type = 'univ', schoolLogo, schoolName, majorName } = pageInfo;
  // A new CACHE_TIME changes the address, so that a picture cached under the old one isn't used
  // any longer.
  const picture = `${contentUrl(`orv-app/bg-phone-${type}.png`)}?t=${globals.CACHE_TIME}`;

  // The button for the call has no content of its own: what the student sees there is the picture.
  // The picture is stretched to fill the card exactly, so that fixed positions over it stay right.
  return (
    <Layer isOpen={isVisible} onHidden={onHidden}>
      <View style={styles.card}>
        <CacheImage
          source={{ uri: picture }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        {type === 'univ' && (
          <View style={styles.school}>
            {schoolLogo && (
              <View style={styles.frame}>
                <CacheImage source={{ uri: schoolLogo }} resizeMode="contain" style={styles.logo} />
              </View>
            )}
            <Text numberOfLines={2} style={styles.name}>
              {schoolName}
            </Text>
          </View>
        )}
        {type === 'major' && (
          <Text numberOfLines={2} style={[styles.name, styles.programme]}>
            {majorName}
          </Text>
        )}
        <View style={styles.number}>
          <Text style={styles.numberText}>{masked(info?.mobile)}</Text>
        </View>
        <Touchable aria-label="立即咨询" onPress={() => confirm()} style={styles.confirm} />
      </View>
      <Touchable aria-label="关闭" onPress={() => pushStore.closeMission3()} style={styles.close}>
        <CircleX size={scale(32)} strokeWidth={1.5} color={colors.white} />
      </Touchable>
    </Layer>
  );
});

/**
 * The places must fit the picture, so change them together. `programme` hangs on its lower edge,
 * at 348 - 270 = 78, and a second line of 25 grows upwards. The block of the school grows
 * downwards instead and ends at 24 + 36 + 4 + 50 = 114 at most, well above the number at 180.
 */
const styles = createAdaptiveStyleSheet({
  card: { width: 279, height: 348, borderRadius: 12, overflow: 'hidden' },
  school: { position: 'absolute', left: 24, top: 24, width: 231 },
  frame: {
    width: 36,
    height: 36,
    marginBottom: 4,
    borderWidth: 1,
    borderColor: '#8FD6CF',
    borderRadius: 8,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  logo: { width: 28, height: 28 },
  name: { fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.title },
  programme: { position: 'absolute', left: 24, bottom: 270, width: 231 },
  number: {
    position: 'absolute',
    left: 24,
    top: 180,
    width: 231,
    height: 42,
    paddingHorizontal: 12,
    justifyContent: 'center',
  },
  numberText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  confirm: { position: 'absolute', left: 24, top: 246, width: 231, height: 48 },
  close: {
    width: 44,
    height: 44,
    marginTop: 16,
    justifyContent: 'center',
    alignItems: 'center',
  },
});
