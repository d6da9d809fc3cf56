import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Touchable } from 'react-native-gesture-handler';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { useAppStore, useHomeStore } from '#/core/state/useStores';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { FloatingFrame } from './FloatingFrame';

type Props = {
  /** What it leads to, in a few characters. */
  text: string;
  onClick: () => void;
  /** Whether the page's list moves. */
  isScrolling?: boolean;
  /** Whether it tells how many messages are new. */
  showNum?: boolean;
  /** The address of a picture. */
  avatar?: string;
};

/**
 * A consultant who floats over a page. Students drag the button out of their way, and until the app ends it
 * then stands there on every page.
 */
export const FixedKefuIcon = observer(function FixedKefuIcon({
  text,
  onClick,
  isScrolling,
  showNum = false,
  avatar = CONSULTANT,
}: Props) {
  const appStore = useAppStore();
  const { customerButtonX, customerButton, chatMessageNum } = appStore;
  if (!useHomeStore().service_shows) return null;

  return (
    <FloatingFrame
      place={{ x: customerButtonX || WIDTH - 70, y: customerButton || 160 }}
      isScrolling={isScrolling}
      onRest={({ x, y }) => {
        appStore.setCustomerButton('customerButtonX', x);
        appStore.setCustomerButton('customerButton', y);
      }}
    >
      <Touchable role="button" aria-label={text} activeOpacity={0.8} onPress={onClick}>
        <View style={styles.disc}>
          <CacheImage key={avatar} source={{ uri: avatar }} style={styles.avatar} />
        </View>
        <View style={styles.caption}>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </View>
        {showNum && chatMessageNum > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{chatMessageNum}</Text>
          </View>
        )}
      </Touchable>
    </FloatingFrame>
  );
});

const CONSULTANT = contentUrl('orv-app/ai/teacherIcon-1.png');

const styles = StyleSheet.create({
  disc: {
    // Or a mouse would take the picture along in place of the button.
    pointerEvents: 'none',
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundImage: 'linear-gradient(180deg, #EDF7FF, #CFE0FF)',
    boxShadow: '0 2px 8px #2C5AA040',
  },
  avatar: { width: 56, height: 56, borderRadius: 28 },
  caption: {
    position: 'absolute',
    left: -5,
    bottom: -8,
    width: 70,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.s,
    backgroundImage: 'linear-gradient(90deg, #63A8FF, #345BFF)',
  },
  text: { fontSize: adaptW(12), color: colors.white },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundImage: 'linear-gradient(180deg, #FF1F1F, #FF4A23)',
  },
  count: { fontSize: 9, lineHeight: 12, fontWeight: 'bold', color: colors.white },
});
