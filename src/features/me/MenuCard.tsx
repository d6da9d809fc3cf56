/*
 * Shows up to two icon grids in one card, both fed from the app store, and passes a pressed entry
 * on to onMenuRouteTo with the list it came from. That source has to match the list, because it is
 * used there to close the entry's red dot.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { adaptW, PD_14 } from '#/core/device/layout';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { colors } from '#/ui/theme';
import { cardStyles } from './cardStyles';
import { MenuIconGrid } from './MenuIconGrid';
import { MenuSource, onMenuRouteTo } from './onMenuRouteTo';
import type { MeRecord } from './useMeRecord';

const CLIENT_ICONS = 5;

/** The server's entries for everybody, and below them those for signed clients. */
export const MenuCard = observer(function MenuCard({ record }: { record: MeRecord }) {
  const { icons, other } = useAppStore();
  // Number takes both 1 and '1'. With no user it gives NaN, which equals nothing, so the second
  // grid stays away.
  const isClient = Number(useUserStore().info?.isign) === 1;
  // Reads the first group alone and cuts it to five entries, which fit one row of the grid.
  const clientIcons = isClient ? (other[0]?.icons ?? []).slice(0, CLIENT_ICONS) : [];
  // With nothing to show there is no card, and so no empty white box with a margin.
  if (icons.length + clientIcons.length === 0) return null;

  return (
    <View style={[cardStyles.card, styles.card]}>
      {icons.length > 0 && (
        <MenuIconGrid
          icons={icons}
          onPress={(entry) => onMenuRouteTo(entry, MenuSource.icons, record)}
        />
      )}
      {icons.length > 0 && clientIcons.length > 0 && <View style={styles.divider} />}
      {clientIcons.length > 0 && (
        <MenuIconGrid
          icons={clientIcons}
          onPress={(entry) => onMenuRouteTo(entry, MenuSource.firstGroup, record)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: adaptW(12), marginHorizontal: PD_14 },
  divider: { height: 1, marginVertical: 14, backgroundColor: colors.line },
});
