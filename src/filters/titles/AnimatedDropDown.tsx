import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { givesWay } from './givesWay';

const OLD = { blue: colors.link, title: '#8C8C8C', fontSize: 16, fontWeight: '400' } as const;
const NEW = { blue: colors.deepBlue, title: 'black', fontSize: 14, fontWeight: '500' } as const;

export type TitleProps = {
  title: string;
  /** What is chosen; it takes the title's place. */
  name?: string;
  /** Its place in the bar. */
  index: number;
  /** The title whose panel is shown, or was last. */
  curTab: number;
  /** Is a panel open, whichever? */
  show: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: (wantOpen: boolean, index: number) => void;
};

type Props = TitleProps & {
  /** 2: the newer look. */
  type?: number;
  /** A choice that counts as none. */
  defaultName?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** To measure where it stands. */
  ref?: ComponentProps<typeof Touchable>['ref'];
};

/** One title of a filter bar. */
export function AnimatedDropDown({
  title,
  name,
  index,
  curTab,
  show,
  type,
  defaultName,
  style,
  onLayout,
  onPress,
  ref,
}: Props) {
  const look = type === 2 ? NEW : OLD;
  const isOpen = show && index === curTab;
  const isChosen = Boolean(name) && name !== defaultName;
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  const label = name === '智能排序' ? '排序' : name || title;

  const text = name
    ? isChosen
      ? { color: look.blue, fontSize: look.fontSize, fontWeight: look.fontWeight }
      : { color: 'black', fontSize: 14 }
    : { color: isOpen ? look.blue : look.title, fontSize: look.fontSize };
  return (
    <Touchable
      ref={ref}
      aria-expanded={isOpen}
      onLayout={onLayout}
      onPress={() => onPress(!show, index)}
      style={[styles.title, givesWay(label), index > 0 && styles.atEnd, style]}
    >
      <Text numberOfLines={1} style={[styles.text, text]}>
        {label}
      </Text>
      <Arrow size={10} strokeWidth={3} color={isOpen || isChosen ? look.blue : '#8C8C8C'} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Each takes what its text needs, and an equal part of what is left.
  title: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 4,
  },
  atEnd: { justifyContent: 'flex-end' },
  text: { flexShrink: 1 },
});
