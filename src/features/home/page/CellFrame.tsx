import type { ReactNode } from 'react';
import { View } from 'react-native';

export type CellFrameProps = {
  minHeight?: number;
  onHeight: (height: number) => void;
  children: ReactNode;
};

/** Holds a card, and tells its height whenever that changes. */
export const CellFrame = ({ minHeight, onHeight, children }: CellFrameProps) => (
  <View style={{ minHeight }} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
    {children}
  </View>
);
