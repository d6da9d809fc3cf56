/*
 * Shows the chosen address, or a request to fill one in, and opens the address screens on a tap.
 * Its props are exactly what useChosenAddress returns, so a screen spreads the hook's result into
 * it. The new choice comes back through `choose`, which travels as the `callBack` parameter of the
 * route.
 */
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { RootNavigation } from '#/navigation/RootNavigation';
import { ChevronRight, MapPin } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { regionText } from '../addresses/addressRules';
import type { useChosenAddress } from './useChosenAddress';

/** The chosen address, and the way to another one. */
export function AddressRow({ address, choose }: ReturnType<typeof useChosenAddress>) {
  const jumpAddress = () => {
    // With no address to choose from, the student goes straight to the editor. The list is read at
    // the tap and not while drawing, so the row itself needn't be an observer.
    if (stores.userStore.address.length > 0)
      RootNavigation.navigate('address', { callBack: choose });
    else RootNavigation.navigate('editaddress', { type: 0, callBack: choose });
  };
  return (
    <Touchable onPress={jumpAddress} style={[BaseStyle.row, styles.row]}>
      <MapPin size={22} color={colors.link} />
      <View style={styles.texts}>
        {address ? (
          <>
            <Text style={styles.receiver}>
              {`${address.receiver_name ?? ''}  `}
              <Text style={styles.small}>{address.phone}</Text>
            </Text>
            <Text numberOfLines={2} style={styles.small}>
              {regionText(address)}
              {address.address}
            </Text>
          </>
        ) : (
          <Text style={styles.receiver}>请填写收货地址</Text>
        )}
      </View>
      <ChevronRight size={18} color={colors.faint} />
    </Touchable>
  );
}

/**
 * `small` also stands inside `receiver`, and a nested text inherits what it doesn't set, so it has
 * a size and weight of its own.
 */
const styles = StyleSheet.create({
  row: { gap: spaces.m, marginTop: spaces.s, padding: PD_20, backgroundColor: colors.white },
  texts: { flex: 1, gap: spaces.xs },
  receiver: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  small: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: colors.text },
});
