import Animated, { css } from 'react-native-reanimated';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';

type Props = {
  label: string;
  /** Off is 0, everything else is on. */
  status: number;
  toggleSwitch: (wanted: 0 | 1) => void;
};

export function SwitchItem({ label, status, toggleSwitch }: Props) {
  const isOn = String(status) !== '0';
  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      onPress={() => toggleSwitch(isOn ? 0 : 1)}
      style={styles.area}
    >
      <Animated.View style={[styles.track, isOn && styles.trackOn]}>
        <Animated.View style={[styles.knob, isOn && styles.knobOn]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = css.create({
  /** Larger than what is seen, for fingers. */
  area: { height: '100%', marginRight: -14, paddingHorizontal: 14, justifyContent: 'center' },
  track: {
    width: 25,
    height: 15,
    padding: 2,
    borderRadius: 7.5,
    backgroundColor: '#C9CFDA',
    transitionProperty: 'backgroundColor',
    transitionDuration: 150,
  },
  trackOn: { backgroundColor: colors.brand },
  knob: {
    width: 11,
    height: 11,
    borderRadius: 5.5,
    backgroundColor: colors.white,
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
  knobOn: { transform: [{ translateX: 10 }] },
});
