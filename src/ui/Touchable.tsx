import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

type Props = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** While it is touched. */
  activeOpacity?: number;
};

/**
 * A button that fades while it is touched. On phones the toolkit's `TouchableOpacity` loses its `role`, so
 * screen readers wouldn't call it a button.
 */
export const Touchable = ({ style, activeOpacity = 0.5, ...props }: Props) => (
  <Pressable
    role="button"
    {...props}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
  />
);
