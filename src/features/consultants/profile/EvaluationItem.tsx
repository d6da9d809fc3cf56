/*
 * Draws one student's evaluation: who wrote it, the admission line, a text that starts at three
 * lines and a strip of pictures. Pressing a picture opens the preview with the full list at that
 * picture's index.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Portrait } from '#/ui/pictures/Portrait';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { ExpandableText } from '../ExpandableText';
import { itemStyles } from './itemStyles';
import type { Evaluation } from './tabItems';

/**
 * A third of the row less one gap. With a width of 390 and margins of 20 the row is 350 and a side
 * about 106.7, so three pictures with their gaps take 340. A fourth would start at 350, the row's
 * very edge.
 */
const SIDE = (WIDTH - 2 * PD_20) / 3 - 10;

/**
 * Takes no callback, so once drawn the row depends on the identity of `data` alone.
 */
export const EvaluationItem = memo(function EvaluationItem({ data }: { data: Evaluation }) {
  // Null and missing both become an empty list, and the strip is then left out with its margin.
  const images = data.evaluate_imgs ?? [];
  return (
    <View style={itemStyles.item}>
      <View style={itemStyles.row}>
        <Portrait uri={data.avatar} size={50} />
        <View style={styles.student}>
          <View style={itemStyles.row}>
            <Text numberOfLines={1} style={[itemStyles.title, itemStyles.fill]}>
              {data.name_cust}
            </Text>
            <Text style={itemStyles.note}>{data.evaluate_time}</Text>
          </View>
          {Boolean(data.tab_cust) && (
            <Text numberOfLines={1} style={[itemStyles.chip, styles.tag]}>
              {data.tab_cust}
            </Text>
          )}
        </View>
      </View>
      <Text style={styles.admission}>{`录取信息：${data.admission_info ?? ''}`}</Text>
      <ExpandableText text={data.evaluate_cont} numberOfLines={3} fontSize={14} />
      {images.length > 0 && (
        <View style={styles.images}>
          {uniqueKeys(images).map((key, index) => (
            <Touchable
              key={key}
              aria-label="查看图片"
              onPress={() => stores.imageStore.preview({ images, index })}
            >
              <CacheImage source={{ uri: images[index] }} style={styles.image} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * The strip of images does not wrap; `overflow: 'hidden'` cuts off what goes beyond the third
 * picture, which the preview can still reach.
 */
const styles = StyleSheet.create({
  student: { flex: 1, gap: 4, marginLeft: 6 },
  tag: { width: 80, textAlign: 'center' },
  admission: { marginTop: 12, marginBottom: 6, fontSize: 13, lineHeight: 20, color: colors.title },
  images: { flexDirection: 'row', gap: 10, marginTop: 10, overflow: 'hidden' },
  image: { width: SIDE, height: SIDE, borderRadius: radii.s },
});
