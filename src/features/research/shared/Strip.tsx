import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** Stories or cases side by side. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ gap: 10, paddingHorizontal: 12 }}
  >
    {children}
  </ScrollView>
);
