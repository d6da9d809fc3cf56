/*
 * Shows the two image components with remote, local, failing and absent sources, and with the
 * different ways of giving a size. Only the first picture depends on state: the button gives it
 * another address while it stays mounted, which shows how a changed source is taken up.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { PD_14, WIDTH } from '#/core/layout';
import { Page } from '#/ui/page/Page';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * A bundled image is a number in React Native, not an object with a uri, so both components are
 * tried with each kind.
 */
const badge: number = require('#/app/assets/img/vip/V1.png');
const logo = { width: 72, height: 72, margin: 6, borderRadius: 8, backgroundColor: '#EEF1F6' };
const picture = (path: string) => ({ uri: contentUrl(path) });

export function Sample() {
  // The button sets a fixed second address, so only its first press changes the picture; leaving
  // and reopening the sample starts over.
  const [address, setAddress] = useState('univ/100x100/first.png');
  return (
    <Page title="图片">
      <ScrollView>
        <Case name="CacheImage: 有图, 失败, 本地, 空">
          <View style={{ flexDirection: 'row' }}>
            <CacheImage source={picture(address)} style={logo} />
            <CacheImage source={{ uri: 'http://localhost:1/none.png' }} style={logo} />
            <CacheImage source={badge} style={logo} resizeMode="contain" />
            <CacheImage style={logo} />
          </View>
          <Button label="换地址" onPress={() => setAddress('univ/100x100/second.png')} />
        </Case>
        <Case name="AutoImage: 宽, 高, 原大小, 本地">
          <AutoImage source={picture('750x300/banner.png')} width={WIDTH} />
          <AutoImage source={picture('200x44/logo.png')} height={22} />
          <AutoImage source={picture('120x60/own.png')} />
          <AutoImage source={badge} width={WIDTH - 2 * PD_14} />
        </Case>
      </ScrollView>
    </Page>
  );
}
