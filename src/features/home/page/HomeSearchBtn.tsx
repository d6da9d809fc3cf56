/*
 * Draws the search band: a box with the current keyword as its hint, and a button laid over the
 * box's right end. Both presses start from the app store's keyword or its absence. The box goes
 * through openSearch, which records the tap before it changes the route, while the button hands
 * the store to onSearchLogic and takes the box's way only when it has no keyword.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { adaptW, HEIGHT_NAVBAR, PD_14 } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Search } from '#/ui/icons';
import { onSearchLogic } from '#/ui/search/onSearchLogic';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { recordTap } from '../recordTap';

function openSearch(module_name: string) {
  recordTap(module_name, ClickTypes.Search);
  newRouteTo('searchv2');
}

/** A box that leads to the search; its button searches at once for the word that stands in it. */
export const HomeSearchBtn = observer(function HomeSearchBtn() {
  const appStore = useAppStore();
  // The fallback keeps a missing keyword from being read out as "undefined" in the label.
  const keyword = appStore.placeHoldRes.inframe.keyword ?? '';

  const search = () => {
    // Returns early, so that one press records either Search or SearchResult and never both.
    if (!keyword) return openSearch('');
    onSearchLogic(appStore, '');
    recordTap('', ClickTypes.SearchResult);
  };

  return (
    <View style={styles.band}>
      <Touchable
        aria-label={`搜索 ${keyword}`}
        activeOpacity={0.8}
        onPress={() => openSearch('首页')}
        style={styles.box}
      >
        <Search size={20} color={colors.brand} />
        <Text numberOfLines={1} style={styles.hint}>
          {keyword}
        </Text>
      </Touchable>
      <Touchable onPress={search} style={styles.button}>
        <Text style={styles.word}>搜索</Text>
      </Touchable>
    </View>
  );
});

/**
 * The button covers 7 to 53 from the box's right edge (7 + 46). The hint ends 65 from that edge,
 * by a padding of 64 and a border of 1, which leaves 12 between them. Change these numbers
 * together, or a long keyword runs under the button.
 */
const styles = StyleSheet.create({
  band: { height: HEIGHT_NAVBAR, paddingHorizontal: PD_14, justifyContent: 'center' },
  box: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    paddingRight: 64,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  hint: { flex: 1, fontSize: adaptW(14), lineHeight: adaptW(20), color: colors.faint },
  button: {
    position: 'absolute',
    right: PD_14 + 7,
    width: 46,
    height: 26,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 13,
    backgroundColor: colors.brand,
  },
  word: { fontSize: 13, lineHeight: 18, color: colors.white },
});
