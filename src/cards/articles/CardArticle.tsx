import { StyleSheet } from 'react-native';
import { colors } from '#/ui/theme';
import type { ArticleRecord } from '../records';
import { ArticleRow } from './ArticleRow';
import { caseOrArticle } from './caseOrArticle';

type Props = { data: ArticleRecord; onPress: () => void };

/** An article, or the case that it stands for, with the picture at the right. */
export function CardArticle({ data, onPress }: Props) {
  const { title, picture, data: shown } = caseOrArticle(data);
  return (
    <ArticleRow
      data={shown}
      onPress={onPress}
      title={title}
      cover={picture ?? ''}
      coverSize={75}
      side="right"
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
});
