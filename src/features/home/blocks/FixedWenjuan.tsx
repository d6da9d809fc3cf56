import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Touchable } from 'react-native-gesture-handler';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { useHomeStore } from '#/core/state/useStores';
import { FloatingFrame } from '#/ui/floating/FloatingFrame';

type Props = {
  isScrolling: boolean;
  /** Where it starts, from the bottom of the screen. */
  bottom: number;
  onClick: () => void;
  onClose: () => void;
};

/** A badge over the page that leads to the questionnaire and can be sent away. */
export const FixedWenjuan = observer(function FixedWenjuan({
  isScrolling,
  bottom,
  onClick,
  onClose,
}: Props) {
  if (!useHomeStore().service_shows) return null;

  return (
    <FloatingFrame place={{ x: WIDTH - 70, y: bottom }} isScrolling={isScrolling}>
      <View style={styles.box}>
        <View style={styles.shadow} />
        <Touchable role="button" aria-label="调查问卷" activeOpacity={0.8} onPress={onClick}>
          <Image source={BADGE} draggable={false} style={styles.badge} />
        </Touchable>
        <Touchable
          role="button"
          aria-label="关闭调查问卷"
          activeOpacity={0.6}
          hitSlop={8}
          style={styles.close}
          onPress={onClose}
        >
          <Image source={CLOSE} style={styles.cross} />
        </Touchable>
      </View>
    </FloatingFrame>
  );
});

const BADGE = contentUrl('orv-app/home/wenjuan_icon_1.png');
const CLOSE = contentUrl('orv-app/home/wenjuan_close_1.png');

const styles = StyleSheet.create({
  box: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** Behind the board that the picture shows. */
  shadow: {
    position: 'absolute',
    top: 1,
    width: 46,
    height: 60,
    borderRadius: 8,
    boxShadow: '0 2px 8px #2C5AA033',
  },
  badge: { width: 72, height: 76 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { top: -10, width: adaptW(16), height: adaptW(16) },
});
