/*
 * Draws one shipping address as a row with two separate touch areas: the texts, which report
 * `onPress`, and the pen, which reports `onEdit`. It keeps no state and leaves the meaning of a
 * tap to its parent.
 */
import { StyleSheet, View } from 'react-native';
import type { ShippingAddress } from '#/account/types';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { SquarePen } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';
import { maskPhone } from './addressRules';

type Props = { address: ShippingAddress; onPress: () => void; onEdit: () => void };

/**
 * `is_default` goes through `Number`, so 1 and '1' both show the tag. The phone is masked for
 * display alone; the handlers leave the record as it is.
 */
export function AddressItem({ address, onPress, onEdit }: Props) {
  return (
    <View style={[styles.row, BaseStyle.bottomLine]}>
      <Touchable activeOpacity={1} onPress={onPress} style={styles.texts}>
        <View style={BaseStyle.row}>
          <Text numberOfLines={1} style={styles.street}>
            {address.address}
          </Text>
          {Number(address.is_default) === 1 && <Text style={styles.tag}>默认</Text>}
        </View>
        <Text numberOfLines={1} style={styles.receiver}>
          {address.receiver_name} {maskPhone(address.phone)}
        </Text>
      </Touchable>
      <Touchable aria-label="编辑" onPress={onEdit} style={styles.edit}>
        <SquarePen size={18} color={colors.faint} />
      </Touchable>
    </View>
  );
}

/**
 * In the first line the street may shrink and the tag may not, so a long address is cut short
 * while 默认 stays whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.white },
  texts: { flex: 1, gap: 6, paddingLeft: PD_20, paddingVertical: spaces.l },
  street: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  tag: {
    flexShrink: 0,
    marginLeft: spaces.s,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
    fontSize: 11,
    lineHeight: 18,
    color: colors.link,
  },
  receiver: { fontSize: 14, lineHeight: 20, color: colors.faint },
  edit: { justifyContent: 'center', paddingHorizontal: PD_20 },
});
