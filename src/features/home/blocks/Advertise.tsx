import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { HomeAdRecord } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { BASE_COLOR } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore } from '#/core/state/useStores';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { recordTap } from '../recordTap';
import { chooseTopicAd } from './chooseTopicAd';
import { CONTENT_WIDTH } from './contentWidth';

const BOX = { width: CONTENT_WIDTH, height: CONTENT_WIDTH / 2 };
const SIDE = (BOX.height - 43) / 3;
const THUMBNAIL = { width: SIDE, height: SIDE };
const SWITCHES = 3;
/** A finger that went farther wanted to scroll. */
const STILL = 10;

/** The day's topic, with small pictures that switch to the others. */
export const Advertise = observer(function Advertise() {
  const { topicAd, hasStartTopicAds } = useHomeStore();
  const ads = (topicAd ?? []).filter(Boolean);
  const [index, setIndex] = useTodaysAd(ads.length, hasStartTopicAds);
  const pictures = ads.map(({ img }) => optimizedImage(img, BOX));
  usePreload(pictures);
  const tap = useStillTap(() => {
    const ad = ads[index];
    if (!ad) return;
    recordTap('专题广告跳转', ClickTypes.TopicAdvertise, ad.id);
    if (ad.url) void stores.onePassStore.login(ad.url);
  });
  const change = usePressGuard(
    (to: number) => {
      recordTap('专题广告切换', ClickTypes.TopicAdvertiseCard, ads[to]?.id);
      setIndex(to);
    },
    300,
    'run',
  );

  const hasSwitches = ads.length > 1 && ads.every(({ icon_url }) => icon_url);
  return (
    <View style={styles.box}>
      <Touchable aria-label={nameOf(ads[index])} activeOpacity={0.9} {...tap}>
        {/* Each comes in anew, from nothing. */}
        <Image
          key={`${index} ${pictures[index]}`}
          source={pictures[index]}
          transition={150}
          style={BOX}
        />
      </Touchable>
      {hasSwitches && (
        <View style={styles.switches}>
          {ads.slice(0, SWITCHES).map((ad, position) => (
            <Touchable
              key={ad.id ?? position}
              aria-label={`切换到${nameOf(ad)}`}
              aria-selected={position === index}
              onPress={() => change(position)}
            >
              <Picture
                source={optimizedImage(ad.icon_url, THUMBNAIL)}
                style={[styles.thumbnail, position === index && styles.current]}
              />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
});

const nameOf = (ad?: HomeAdRecord) => ad?.title_adv || '专题';

/** The place of the ad that shows, −1 until that is known. The built-in ads take no part in the daily change. */
function useTodaysAd(count: number, isBuiltIn: boolean) {
  const [index, setIndex] = useState(isBuiltIn ? 0 : -1);
  useEffect(() => {
    if (isBuiltIn || count === 0) return;
    let isOvertaken = false;
    void chooseTopicAd(count).then((todays) => {
      if (!isOvertaken) setIndex(todays);
    });
    return () => {
      isOvertaken = true;
    };
  }, [count, isBuiltIn]);
  return [index, setIndex] as const;
}

function usePreload(pictures: string[]) {
  const list = pictures.join('\n');
  useEffect(() => {
    if (list) Image.prefetch(list.split('\n')).catch(() => {});
  }, [list]);
}

/** A press that stays where it began. */
function useStillTap(action: () => void) {
  const start = useRef<ReturnType<typeof placeOf>>(null);
  return {
    onPressIn: (event: GestureResponderEvent) => {
      start.current = placeOf(event);
    },
    onPress: (event: GestureResponderEvent) => {
      const [from, to] = [start.current, placeOf(event)];
      const isStill =
        !from || !to || Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y)) < STILL;
      if (isStill) action();
    },
  };
}

/** Browsers keep a touch's place in a list, and a key has none. */
function placeOf({ nativeEvent }: GestureResponderEvent) {
  const { pageX: x, pageY: y } = nativeEvent.changedTouches?.[0] ?? nativeEvent;
  return typeof x === 'number' ? { x, y } : null;
}

const styles = StyleSheet.create({
  box: {
    ...BOX,
    marginTop: 22,
    marginBottom: 18,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  switches: {
    position: 'absolute',
    top: 0,
    right: 12,
    bottom: 0,
    justifyContent: 'center',
    gap: 10,
  },
  thumbnail: { ...THUMBNAIL, borderRadius: 10 },
  current: { borderWidth: 2, borderColor: BASE_COLOR },
});
