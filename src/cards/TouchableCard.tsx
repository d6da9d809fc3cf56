import type { ComponentProps } from 'react';
import { Touchable } from '#/ui/Touchable';

/**
 * A card that can be pressed and holds buttons of its own. It is no button itself: browsers allow none inside
 * another, and screen readers would find only the outer one.
 */
export const TouchableCard = (props: ComponentProps<typeof Touchable>) => (
  <Touchable activeOpacity={0.7} {...props} role="none" accessible={false} />
);
