import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW } from '#/core/device/layout';
import { ChipLine } from '../ChipLine';
import type { ArticleRecord } from '../records';
import { ArticleRow } from './ArticleRow';

type Props = {
  data: ArticleRecord;
  onPress: () => void;
  /** 0 shows the day, everything else the category. */
  type?: number;
};

/** An article as older lists show it: a large title, and the cover at the right. */
export const ArticleListItem = ({ data, onPress, type = 1 }: Props) => (
  <ArticleRow
    data={data}
    onPress={onPress}
    title={data.title}
    titleStyle={styles.title}
    cover={optimizedImage(data.cover)}
    coverSize={75}
    side="right"
    note={type === 0 ? undefined : <ChipLine texts={data.name_cate ? [data.name_cate] : []} />}
  />
);

const styles = StyleSheet.create({
  title: { fontSize: adaptW(16), lineHeight: adaptW(22.5), fontWeight: '500' },
});
