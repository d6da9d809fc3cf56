/*
 * Shows a university's advertising banners in a carousel that advances by itself. Pressing one
 * posts the advert click with the banner's id and position, then opens the banner's own url.
 */
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { WIDTH } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { Carousel } from '#/ui/lists/Carousel';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import type { Banner } from './UnivBaseInfo';

type Props = { banners: readonly Banner[]; postAnalyticsData: PostRecord };

/**
 * Serves both the picture request and the drawn size, so changing it here keeps the two equal.
 */
const SIZE = { width: WIDTH, height: 75 };

export function Banners({ banners, postAnalyticsData }: Props) {
  // A null position becomes undefined and so counts as not given, while a position of 0 is kept,
  // because ?? replaces only null and undefined.
  const open = ({ id, position, url }: Banner) => {
    postAnalyticsData({
      button_id: ClickTypes.Advertise,
      related_id: id,
      position_id: position ?? undefined,
    });
    newRouteTo(url);
  };
  return (
    <Carousel
      data={banners}
      autoplay
      dotsBottom={15}
      style={styles.carousel}
      renderItem={(banner) => (
        <Touchable aria-label="广告" activeOpacity={0.8} onPress={() => open(banner)}>
          <Picture source={optimizedImage(banner.img, SIZE)} style={SIZE} />
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({ carousel: { marginBottom: 8 } });
