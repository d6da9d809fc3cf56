import { StyleSheet, View } from 'react-native';
import { Layer } from '../layers/Layer';
import { AnimatedLoading } from '../loading/AnimatedLoading';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { ChannelPanel } from './ChannelPanel';
import { channelOrders } from './channelOrders';
import { PictureOverPanel } from './PictureOverPanel';

type Props = {
  isOpen: boolean;
  /** Empty while the server still draws it. */
  poster: string;
  offered?: readonly number[];
  onChoose: (channel: number) => void;
  onClose: () => void;
};

/** A poster and where it can go: what both poster sheets show. */
export function PosterFrame({ isOpen, poster, offered, onChoose, onClose }: Props) {
  const picture = (
    <View style={styles.frame}>
      {poster ? (
        <CacheImage
          key={poster}
          source={{ uri: poster }}
          resizeMode="contain"
          style={styles.poster}
        />
      ) : (
        <>
          <AnimatedLoading />
          <Text style={styles.text}>正在为您生成海报</Text>
        </>
      )}
    </View>
  );
  return (
    <Layer isOpen={isOpen} motion="rise" onBackdrop={onClose} onBack={onClose}>
      <PictureOverPanel picture={picture}>
        <ChannelPanel
          order={channelOrders.picture}
          offered={offered}
          closing="button"
          onChoose={onChoose}
          onClose={onClose}
        />
      </PictureOverPanel>
    </Layer>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexShrink: 1,
    width: 225,
    height: 400,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  poster: { width: '100%', height: '100%' },
  text: { fontSize: 13, lineHeight: 18, color: colors.text },
});
