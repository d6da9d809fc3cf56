import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';

type Props = {
  names: readonly string[];
  current: number;
  onPress: (index: number) => void;
  /** The owner's style sheet. The two `current…` are laid over the plain ones. */
  look: {
    tabs: ViewStyle;
    tab: ViewStyle;
    currentTab?: ViewStyle;
    name: TextStyle;
    currentName: TextStyle;
  };
  /** Stands in the current tab. */
  mark?: ReactNode;
  /** Stands in the row, such as a line that follows a pager. */
  children?: ReactNode;
};

/** A few words side by side, of which one is chosen, in the look of their screen. */
export const TextTabs = ({ names, current, onPress, look, mark, children }: Props) => (
  <View role="tablist" style={look.tabs}>
    {names.map((name, index) => {
      const isCurrent = index === current;
      return (
        <Touchable
          key={name}
          role="tab"
          aria-selected={isCurrent}
          onPress={() => onPress(index)}
          style={[look.tab, isCurrent && look.currentTab]}
        >
          <Text style={[look.name, isCurrent && look.currentName]}>{name}</Text>
          {isCurrent && mark}
        </Touchable>
      );
    })}
    {children}
  </View>
);
