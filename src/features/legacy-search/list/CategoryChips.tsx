import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ListStore } from './ListStore';

const COUNT = 4;
const GAP = 10;

/** The first categories of the articles, at hand without the panel. */
export const CategoryChips = observer(function CategoryChips({ store }: { store: ListStore }) {
  return (
    <View style={styles.row}>
      {store.OptionArticle.slice(0, COUNT).map(({ id, name }, position) => {
        const isChosen = id === store.filters.articleType;
        return (
          <Touchable
            key={id}
            aria-selected={isChosen}
            onPress={() => store.toggleType(position)}
            style={[styles.chip, { backgroundColor: isChosen ? colors.link : colors.fill }]}
          >
            <Text numberOfLines={1} style={[styles.name, isChosen && { color: colors.white }]}>
              {name}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: GAP, paddingLeft: PD_20 },
  chip: {
    width: (WIDTH - 2 * PD_20 + GAP) / COUNT - GAP,
    paddingVertical: 5,
    borderRadius: radii.pill,
  },
  name: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.title },
});
