import { StyleSheet } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { radii } from '#/ui/theme';

export const GROUND = '#2F6FF0';
export const CARD_WIDTH = WIDTH - 2 * PD_20;

/** The card of the cases is a list, so a card comes in pieces. */
export const cardStyles = StyleSheet.create({
  body: { marginHorizontal: PD_20, paddingHorizontal: 12, backgroundColor: '#EAF2FF' },
  top: { marginTop: 16, borderTopLeftRadius: radii.l, borderTopRightRadius: radii.l },
  end: { paddingBottom: 12, borderBottomLeftRadius: radii.l, borderBottomRightRadius: radii.l },
});
