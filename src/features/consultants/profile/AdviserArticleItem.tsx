/*
 * Draws one article as a row, with its title and details on the left and its cover on the right.
 * Flags in the data decide about the chips, and a press hands the whole article to `onPress`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Eye } from '#/ui/icons';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { itemStyles } from './itemStyles';
import type { AdviserArticle } from './tabItems';

/**
 * Taking the article as an argument lets one function serve all rows, which `memo` needs to be of
 * use.
 */
type Props = { data: AdviserArticle; onPress: (data: AdviserArticle) => void };

export const AdviserArticleItem = memo(function AdviserArticleItem({ data, onPress }: Props) {
  // `Number` accepts 2 and "2" alike, and an undefined flag becomes NaN and shows no chip.
  // `Boolean` keeps an empty category from reaching the `View` as a bare string, which React
  // Native does not allow outside a text.
  return (
    <Touchable onPress={() => onPress(data)} style={[itemStyles.item, styles.item]}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={itemStyles.title}>
          {data.title}
        </Text>
        <View style={itemStyles.row}>
          {Number(data.adviser_top) === 2 && (
            <Text style={[itemStyles.chip, styles.pinned]}>置顶</Text>
          )}
          {Boolean(data.name_cate) && <Text style={itemStyles.chip}>{data.name_cate}</Text>}
          <View style={itemStyles.fill} />
          <Eye size={13} color={colors.faint} />
          <Text style={itemStyles.note}>{data.reading ?? 0}</Text>
        </View>
      </View>
      <View>
        <CacheImage source={{ uri: data.cover }} style={styles.cover} />
        {Number(data.level_limit) > 1 && (
          <Text style={[itemStyles.chip, styles.reserved]}>签约专享</Text>
        )}
      </View>
    </Touchable>
  );
});

/**
 * `space-between` pushes the title and the details to opposite ends of the column. The colours of
 * `pinned` and `reserved` win over those of the chip because they come later in the style array.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 14 },
  texts: { flex: 1, justifyContent: 'space-between' },
  pinned: { color: colors.white, backgroundColor: colors.danger },
  cover: { width: 75, height: 75, borderRadius: radii.s },
  reserved: { position: 'absolute', fontSize: 10, color: '#6B4408', backgroundColor: '#F6D48F' },
});
