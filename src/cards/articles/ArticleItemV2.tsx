import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { HighLightText } from '../HighLightText';
import { isLastSeen, type PlaceInList } from '../isLastSeen';
import type { ArticleRecord } from '../records';
import { SeenDivider } from '../SeenDivider';
import { ArticleRow } from './ArticleRow';

type Props = PlaceInList & {
  data: ArticleRecord;
  onPress: (id: Id) => void;
  /** Stands out in the title. */
  keyword?: string;
  /** For lists that work out where a row stands. */
  height?: number;
};

const COVER = 56;

/** An article in search results and in the history. */
export const ArticleItemV2 = memo(function ArticleItemV2({
  data,
  onPress,
  keyword,
  height,
  ...place
}: Props) {
  return (
    <>
      <ArticleRow
        data={data}
        onPress={() => onPress(data.id)}
        title={<HighLightText text={data.title} keyword={keyword} />}
        cover={optimizedImage(data.cover, { width: COVER, height: COVER })}
        coverSize={COVER}
        side="left"
        style={[styles.row, height !== undefined && { height, paddingVertical: 0 }]}
      />
      {isLastSeen(place) && <SeenDivider />}
    </>
  );
});

const styles = StyleSheet.create({
  // Lists that work out where a row stands count on it.
  row: { marginBottom: 2 },
});
