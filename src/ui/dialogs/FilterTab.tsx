import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { ChevronDown } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type FilterTabLook = {
  fontSize: number;
  fontWeight: TextStyle['fontWeight'];
  arrowSize: number;
  /** Of what is chosen. */
  activeColor: string;
  titleColor: string;
  arrowColor: string;
  /** Is an open tab drawn as if something were chosen? */
  isActiveWhileOpen: boolean;
  /** The tab's width, and where in it the text stands. */
  cell: StyleProp<ViewStyle>;
};

const LOOK: FilterTabLook = {
  fontSize: 14,
  fontWeight: '400',
  arrowSize: 12,
  activeColor: colors.deepBlue,
  titleColor: '#0F172A',
  arrowColor: '#8c8c8c',
  isActiveWhileOpen: false,
  cell: null,
};

type Props = {
  title: string;
  /** What is chosen; it takes the title's place. */
  name?: string | null;
  isOpen: boolean;
  onPress: () => void;
  look?: Partial<FilterTabLook>;
};

/** One filter of a bar. Its arrow turns while its panel is open. */
export function FilterTab({ title, name, isOpen, onPress, look }: Props) {
  const {
    fontSize,
    fontWeight,
    arrowSize,
    activeColor,
    titleColor,
    arrowColor,
    isActiveWhileOpen,
    cell,
  } = { ...LOOK, ...look };
  const isActive = Boolean(name) || (isOpen && isActiveWhileOpen);
  return (
    <Touchable aria-expanded={isOpen} onPress={onPress} style={[styles.tab, cell]}>
      <Text
        numberOfLines={1}
        style={[styles.text, { fontSize, fontWeight, color: isActive ? activeColor : titleColor }]}
      >
        {name || title}
      </Text>
      <Animated.View
        style={{
          transform: [{ rotate: isOpen ? '-180deg' : '0deg' }],
          transitionProperty: 'transform',
          transitionDuration: 200,
          transitionTimingFunction: 'ease-out',
        }}
      >
        <ChevronDown size={arrowSize} strokeWidth={3} color={isActive ? activeColor : arrowColor} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    gap: 4,
  },
  text: { flexShrink: 1 },
});
