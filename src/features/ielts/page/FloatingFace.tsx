/*
 * Stacks a picture and a name band in a fixed square, with no press handling of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Backdrop } from './Art';
import { Sweep } from './Sweep';

/** What a floating button shows: a picture with its name along the foot. */
export const FloatingFace = ({ picture, name }: { picture: string; name: string }) => (
  <View style={styles.face}>
    <Backdrop name={picture} />
    <Sweep style={styles.band}>
      <Text style={styles.name}>{name}</Text>
    </Sweep>
  </View>
);

/**
 * `flex-end` puts the band at the foot. Its radius of 10 is half the 20 high line, which rounds
 * the ends fully.
 */
const styles = StyleSheet.create({
  face: { width: 50, height: 50, justifyContent: 'flex-end' },
  band: { borderRadius: 10 },
  name: { fontSize: 10, lineHeight: 20, textAlign: 'center', color: colors.white },
});
