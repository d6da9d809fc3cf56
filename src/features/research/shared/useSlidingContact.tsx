import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { tuckMotion } from '#/ui/scroll/tuckMotion';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { Touchable } from '#/ui/Touchable';

/** A floating contact `button` that makes way while the scroller with these `phases` is flung. */
export function useSlidingContact(onPress: () => void) {
  const offset = useSharedValue(0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const scrolling = useScrollPhases({
    onFlingBegin: () => offset.set(tuckMotion.slide(50)),
    onSettled: () => offset.set(tuckMotion.slide(0)),
  });

  const button = (
    <Animated.View style={[styles.place, tuckMotion.styles.on, slide]}>
      <Touchable aria-label="立即咨询" activeOpacity={0.8} onPress={() => onPress()}>
        <SizedPicture source="assets/bt_contact_btn.png" width={59} height={60} />
      </Touchable>
    </Animated.View>
  );
  return { ...scrolling, button };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 160, zIndex: 20 },
});
