import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { SystemBar } from './SystemBar';

/**
 * The system's bar as this screen wants it, for as long as no other screen covers it. It has no ground of its
 * own: what the screen draws under it shows through.
 */
export function FocusAwareStatusBar(props: ComponentProps<typeof SystemBar>) {
  return useIsFocused() && <SystemBar {...props} />;
}
