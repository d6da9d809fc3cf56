/*
 * Opens two layers over a page: a black one with a zoomable pager and a transparent one with a
 * spotlight. Each has its own useLayer, so opening one doesn't touch the other. The pager reports
 * its index and long presses to the screen, which prints the first over the picture and the second
 * on the page below.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { PD_14, WIDTH } from '#/core/layout';
import { Spotlight } from '#/ui/guide/Spotlight';
import { Layer } from '#/ui/layers/Layer';
import { useLayer } from '#/ui/layers/useLayer';
import { Page } from '#/ui/page/Page';
import { ZoomPager } from '#/ui/pictures/ZoomPager';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

/**
 * map also passes the index and the array to contentUrl, which matters if that function gains more
 * parameters.
 */
const PICTURES = ['750x300/wide.png', '300x900/tall.png', '600x600/square.png'].map(contentUrl);

/** Pictures in full size, and the veil of guides. */
export function Sample() {
  const viewer = useLayer();
  // Nothing inside this layer closes it; close is passed only as onBack.
  const guide = useLayer();
  // Counts from 0 while the label counts from 1, so index 2 reads 3/3.
  const [index, setIndex] = useState(0);
  const [pressed, setPressed] = useState('');

  return (
    <Page title="看图与引导">
      <Button label="看图" onPress={() => viewer.open()} />
      <Button label="引导" onPress={() => guide.open()} />
      <Text aria-label="长按">{pressed}</Text>

      <Layer isOpen={viewer.isOpen} backdropColor="black" onBack={viewer.close}>
        <ZoomPager
          images={PICTURES}
          initialIndex={1}
          onIndexChange={setIndex}
          onClose={viewer.close}
          onLongPress={setPressed}
        />
        <Text style={styles.position}>{`${index + 1}/${PICTURES.length}`}</Text>
      </Layer>
      <Layer isOpen={guide.isOpen} backdropColor="transparent" onBack={guide.close}>
        <View style={StyleSheet.absoluteFill}>
          <Spotlight
            target={{ x: PD_14, y: 100, width: WIDTH - 2 * PD_14, height: 60, radius: 12 }}
          />
        </View>
      </Layer>
    </Page>
  );
}

const styles = StyleSheet.create({
  position: { position: 'absolute', bottom: 60, left: PD_14, color: 'white', fontSize: 16 },
});
