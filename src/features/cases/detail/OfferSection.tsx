/*
 * Shows the offer's picture with a shaded hint at its foot, and under it a row that opens an
 * explanation. A press on the picture only reports its address through onEnlarge, and the caller
 * decides how to show it large. The explanation is handled here: useLayer keeps its open state,
 * which the row sets and the modal's onClose clears.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PD_14, WIDTH } from '#/core/device/layout';
import { SectionBox } from '#/ui/detail/SectionBox';
import { ChevronRight, ZoomIn } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Picture } from '#/ui/pictures/Picture';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CaseSafeguardModal } from './CaseSafeguardModal';

type Props = { picture: string; onEnlarge: (address: string) => void };

/**
 * The last two digits are the opacity, so black runs from fully clear to A6, which is 166 of 255
 * or about 65%. That keeps white text readable on a pale picture.
 */
const SHADE = ['#00000000', '#000000A6'] as const;
const BROWN = '#8A5A1B';

export function OfferSection({ picture, onEnlarge }: Props) {
  const guarantee = useLayer();
  // The same address is drawn here and handed to onEnlarge, so the viewer gets the optimised
  // picture and not the raw value.
  const address = optimizedImage(picture);
  return (
    <SectionBox title="Offer展示">
      <Touchable activeOpacity={0.8} onPress={() => onEnlarge(address)} style={styles.frame}>
        <Picture source={address} style={styles.picture} />
        <LinearGradient colors={SHADE} style={[styles.row, styles.shade]}>
          <ZoomIn size={16} color={colors.white} />
          <Text style={[styles.text, styles.white]}>点击查看大图</Text>
        </LinearGradient>
      </Touchable>
      <Touchable onPress={() => guarantee.open()} style={[styles.row, styles.guarantee]}>
        <SizedPicture source="orv-app/case/safeguard-badge.png" width={16} />
        <Text style={styles.text}>真实案例，假一赔万</Text>
        <ChevronRight size={14} color={BROWN} />
      </Touchable>
      <CaseSafeguardModal visible={guarantee.isOpen} onClose={guarantee.close} />
    </SectionBox>
  );
}

/**
 * The shade is 78 high with 36 of padding on top, so the hint is centred in the lower 42, where
 * the gradient is darkest. `white` has to come after `text` in a style array, as the later colour
 * wins.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: radii.m, overflow: 'hidden', backgroundColor: colors.page },
  picture: { width: WIDTH - 2 * PD_14, height: 232 },
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 4 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 78, paddingTop: 36 },
  guarantee: { height: 36, marginTop: 10, borderRadius: radii.s, backgroundColor: '#FDF6EA' },
  text: { fontSize: 13, lineHeight: 18, color: BROWN },
  white: { color: colors.white },
});
