/*
 * Sets up to three lines of an article's abstract beside one small picture, with a label on the
 * picture when the article's level asks for it.
 */
import { StyleSheet } from 'react-native';
import type { FeedArticle } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors, radii } from '#/ui/theme';
import { SignedOnlyLabel } from '#/ui/video/SignedOnlyLabel';
import { texts } from '../texts';

/**
 * The requested image, the drawn picture and its frame share this size, so a change here keeps
 * them in step.
 */
const PICTURE = { width: 102, height: 69 };

/**
 * A `level_limit` of 2 or '2' shows the label; 1, null or a missing value doesn't, as NaN > 1 is
 * false. The cover is the picture's key, so another cover mounts a new picture.
 */
export function SingleImageCard({ info: { abstract, cover, level_limit } }: { info: FeedArticle }) {
  return (
    <PlainView style={styles.row}>
      <PlainText numberOfLines={3} style={[texts.body, styles.abstract]}>
        {abstract}
      </PlainText>
      <PlainView style={styles.frame}>
        <CacheImage
          key={cover}
          source={{ uri: optimizedImage(cover, PICTURE) }}
          style={PICTURE}
          resizeMode="cover"
        />
        {Number(level_limit) > 1 && <SignedOnlyLabel isSmall />}
      </PlainView>
    </PlainView>
  );
}

const styles = StyleSheet.create({
  // A text as high as the picture would show lines beyond its last.
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  abstract: { flex: 1 },
  frame: { ...PICTURE, borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.page },
});
