import { View } from 'react-native';
import { HEIGHT_HEADER, WIDTH } from '#/core/device/layout';
import { Picture } from '#/ui/pictures/Picture';
import type { Banner } from './useTopic';

/** Where the page goes on below its banner, and never under the header. */
export const bannerEnd = (banner?: Banner) =>
  banner?.isUnderHeader
    ? Math.max(HEIGHT_HEADER, banner.height)
    : HEIGHT_HEADER + (banner?.height ?? 0);

export const TopicBanner = ({ banner }: { banner?: Banner }) => (
  <View
    style={{ height: bannerEnd(banner), paddingTop: banner?.isUnderHeader ? 0 : HEIGHT_HEADER }}
  >
    {banner && <Picture source={banner.uri} style={{ width: WIDTH, height: banner.height }} />}
  </View>
);
