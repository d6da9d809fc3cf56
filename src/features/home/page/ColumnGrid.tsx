import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { LanmuEntry } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW, HEIGHT_NAVBAR, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { homeGrid } from '#/popups/guides/homeGrid';
import { Picture } from '#/ui/pictures/Picture';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { recordTap } from '../recordTap';

const LARGE = 3;
const ALL = 8;

const TILE = {
  width: homeGrid.largeWidth(WIDTH),
  height: homeGrid.largeWidth(WIDTH) * homeGrid.ratio,
};
/** Reaches past its tile. */
const TILE_PICTURE = { width: TILE.width + 4, height: TILE.height + 4 };
const ICON = { width: adaptW(36), height: adaptW(36) };

async function clearDot(entry: LanmuEntry) {
  stores.appStore.setHomeDot(await stores.homeStore.computedRedDot(entry));
}

function jumpLanmu(entry: LanmuEntry) {
  if (isSet(entry.is_show_red)) void clearDot(entry);
  recordTap('', ClickTypes.RedDot, entry.module_id);
  void stores.onePassStore.login(entry.url);
}

/** The ways into the app: three pictures with their names in them, and a row of icons. */
export const ColumnGrid = observer(function ColumnGrid() {
  const { lanmu } = useHomeStore();
  if (lanmu.length === 0) return null;
  const icons = lanmu.slice(LARGE, ALL);
  return (
    <View style={styles.grid}>
      <View style={styles.row}>
        {lanmu.slice(0, LARGE).map((entry) => (
          <Touchable
            key={entry.module_id}
            aria-label={entry.name}
            onPress={() => jumpLanmu(entry)}
            style={TILE}
          >
            <Picture source={optimizedImage(entry.icon, TILE_PICTURE)} style={styles.picture} />
          </Touchable>
        ))}
      </View>
      {icons.length > 0 && (
        <View style={[styles.row, styles.icons]}>
          {icons.map((entry, index) => (
            <Touchable
              key={entry.module_id}
              aria-label={entry.name}
              onPress={() => jumpLanmu(entry)}
              style={[styles.icon, (index === 0 || index === icons.length - 1) && styles.outer]}
            >
              <View>
                <Picture source={optimizedImage(entry.icon, ICON)} style={ICON} />
                {isSet(entry.is_show_red) && <RedDot />}
              </View>
              <Text numberOfLines={1} style={styles.name}>
                {entry.name}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { paddingTop: homeGrid.top - 2 * HEIGHT_NAVBAR },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  picture: { ...TILE_PICTURE, position: 'absolute', top: -4, left: -2 },
  icons: { marginTop: 16 },
  icon: { alignItems: 'center', gap: 5 },
  outer: { width: adaptW(52) },
  name: { fontSize: adaptW(12), lineHeight: adaptW(17), color: colors.title },
});
