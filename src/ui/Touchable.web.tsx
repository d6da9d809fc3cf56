import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

type Props = ComponentProps<typeof TouchableOpacity>;

/**
 * In browsers the toolkit's own keeps its role. It doesn't watch the mouse, for which each card would be drawn
 * anew. A button that is chosen counts as pressed there: only tabs and the like can be selected.
 */
export function Touchable({
  activeOpacity = 0.5,
  role = 'button',
  'aria-selected': isSelected,
  ...props
}: Props) {
  const state = { [role === 'button' ? 'aria-pressed' : 'aria-selected']: isSelected };
  return <TouchableOpacity activeOpacity={activeOpacity} role={role} {...state} {...props} />;
}
