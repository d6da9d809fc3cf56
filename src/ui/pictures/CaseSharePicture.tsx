/*
 * Lays a red panel with a name over a photo of 300 by 400. It returns a fragment without a box of
 * its own, so the parent's box decides where the panel lies.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { PosterPicture } from './PosterPicture';

type Props = { name: string; photo: string | undefined; onPicture: () => void };

/** An admission: its offer, and whose it is. */
export const CaseSharePicture = ({ name, photo, onPicture }: Props) => (
  <>
    <PosterPicture address={photo} width={300} height={400} onEnd={onPicture} />
    <View style={styles.panel}>
      <Text style={styles.name}>{name}</Text>
    </View>
  </>
);

/**
 * The panel has no height, so a long name makes it grow downwards from 40; the sides leave it 260
 * of a parent 300 wide.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 40,
    left: 20,
    right: 20,
    padding: 14,
    borderRadius: radii.l,
    backgroundColor: '#E5383B',
  },
  name: {
    fontSize: 26,
    lineHeight: 36,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
  },
});
