import type { StyleProp, ViewStyle } from 'react-native';
import { Carousel } from '#/ui/lists/Carousel';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import type { useResearchAds } from './useResearchAds';

type Props = {
  ads: ReturnType<typeof useResearchAds>;
  width: number;
  height: number;
  contentFit: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
};

export const AdCarousel = ({ ads, style, ...picture }: Props) => (
  <Carousel
    autoplay
    data={ads.list}
    width={picture.width}
    dotsBottom={12}
    style={style}
    renderItem={(ad) => (
      <Touchable aria-label="广告" activeOpacity={0.9} onPress={() => ads.open(ad)}>
        <SizedPicture {...picture} source={ad.img} />
      </Touchable>
    )}
  />
);
