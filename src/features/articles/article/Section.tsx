import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedHeading } from '#/ui/text/MarkedHeading';

/** One of the things that follow an article's body. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <MarkedHeading title={title} style={styles.head} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10 },
  head: { marginBottom: 10 },
});
