import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { colors } from '#/ui/theme';
import type { ArticleRecord } from '../records';
import { ArticleRow } from './ArticleRow';
import { caseOrArticle } from './caseOrArticle';

type Props = {
  data: ArticleRecord;
  onPress: () => void;
  /** No line follows it. */
  isLast?: boolean;
};

const COVER = 72;

/** An article, or the case that it stands for, on the pages of schools and programmes. */
export function NewCardArticle({ data, onPress, isLast = false }: Props) {
  const { title, picture, data: shown } = caseOrArticle(data);
  return (
    <ArticleRow
      data={shown}
      onPress={onPress}
      title={title}
      cover={optimizedImage(picture, { width: COVER, height: COVER })}
      coverSize={COVER}
      side="left"
      style={!isLast && styles.line}
    />
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
});
