/*
 * Shows an article update as linked words above its pictures. The card's content passes through
 * withoutNulls, then ArticleLink and DetailDesc take the words and Pictures takes the image
 * addresses. Pictures loads reduced versions for display, but hands the original addresses to the
 * image store when one is pressed.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleContent } from '#/account/types';
import { CARD_INSIDE } from '#/cards/news/cardFrame';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { stores } from '#/core/state/stores';
import { withoutNulls } from '#/core/values/withoutNulls';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Picture } from '#/ui/pictures/Picture';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { Touchable } from '#/ui/Touchable';
import { radii } from '#/ui/theme';
import { ArticleLink } from './ArticleLink';
import type { CardProps } from './CardProps';
import { BOX, cardStyles } from './cardStyles';
import { DetailDesc } from './DetailDesc';

const LARGE = 136;
const GAP = 10;
/**
 * Three of these and the two gaps between them add up to exactly CARD_INSIDE.
 */
const THUMBNAIL = { width: (CARD_INSIDE - 2 * GAP) / 3, height: 102 };

export function GraphicInfo(card: CardProps<ArticleContent>) {
  // A default replaces undefined but not null, so nulls are dealt with before `images.length` is
  // read.
  const { title, desc, images = [] } = withoutNulls(card.info.content);
  return (
    <View style={cardStyles.body}>
      {Boolean(title || desc) && (
        <ArticleLink {...card}>{Boolean(desc) && <DetailDesc desc={desc} num={3} />}</ArticleLink>
      )}
      {images.length > 0 && <Pictures images={images} />}
    </View>
  );
}

/** One in its own proportions, or a row that three fill. */
function Pictures({ images }: { images: string[] }) {
  const isSingle = images.length === 1;
  const sized = images.map((image) => optimizedImage(image, { height: LARGE }));
  // A hook has to run on each render, so a row passes null instead of skipping the call.
  const size = usePictureSize(isSingle ? sized[0] : null);
  // A 400 × 200 picture gets 400 / 200 × 136 = 272, unless CARD_INSIDE is less. Until the size is
  // known the width is 0.
  const width = size ? Math.min(CARD_INSIDE, (size.width / size.height) * LARGE) : 0;
  return (
    <View style={styles.row}>
      {uniqueKeys(images).map((key, index) => (
        <Touchable
          key={key}
          aria-label="查看图片"
          activeOpacity={0.7}
          onPress={() => stores.imageStore.preview({ images: [...images], index })}
        >
          <Picture
            source={sized[index]}
            style={[styles.picture, isSingle ? { width, height: LARGE } : THUMBNAIL]}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, overflow: 'hidden' },
  picture: { borderRadius: radii.s, backgroundColor: BOX },
});
