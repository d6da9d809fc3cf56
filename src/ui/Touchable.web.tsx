import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

type Props = ComponentProps<typeof TouchableOpacity>;

/** In browsers the toolkit's own keeps its role. It doesn't watch the mouse, for which each card would be drawn anew. */
export const Touchable = ({ activeOpacity = 0.5, ...props }: Props) => (
  <TouchableOpacity role="button" activeOpacity={activeOpacity} {...props} />
);
