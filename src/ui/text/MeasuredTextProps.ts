import type { ComponentProps } from 'react';
import type { Text } from './Text';

export type MeasuredTextProps = Omit<ComponentProps<typeof Text>, 'ref' | 'onTextLayout'> & {
  /** The texts of the laid-out lines, whenever they change. */
  onLines: (lines: string[]) => void;
};
