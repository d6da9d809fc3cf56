/*
 * Shows a video update as a description over a cover, both inside one link to the article.
 */
import { StyleSheet, View } from 'react-native';
import type { ArticleContent } from '#/account/types';
import { CARD_INSIDE } from '#/cards/news/cardFrame';
import { VideoCover } from '#/cards/news/VideoCover';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { ArticleLink } from './ArticleLink';
import type { CardProps } from './CardProps';
import { DetailDesc } from './DetailDesc';

export function VideoInfo(card: CardProps<ArticleContent>) {
  const { desc, video_cover, video_length } = card.info.content ?? {};
  // The same address serves the measuring and the cover, so the shape found belongs to the picture
  // shown.
  const uri = optimizedImage(video_cover, { width: CARD_INSIDE });
  // Until the size is known the cover counts as landscape, and a square one does too.
  const size = usePictureSize(uri);
  return (
    <ArticleLink {...card}>
      <DetailDesc desc={desc} num={3} />
      <View style={styles.film}>
        <VideoCover
          uri={uri}
          isLandscape={!size || size.width >= size.height}
          length={video_length}
          height={184}
          playSize={50}
        />
      </View>
    </ArticleLink>
  );
}

const styles = StyleSheet.create({ film: { marginTop: 6 } });
