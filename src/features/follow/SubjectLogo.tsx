/*
 * Shows a round logo and, for a programme, a badge over its lower edge. The picture is requested
 * through `optimizedImage` with the box it will fill, and `key` remounts it when the address
 * changes, so no state of the former logo carries over.
 */
import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors, radii } from '#/ui/theme';
import { PROGRAMME } from './subject';

/**
 * `type` is converted with `Number` before the comparison, so a numeric string from the server
 * matches too.
 */
type Props = { uri?: string | null; size: number; type: number };

/** A programme has its school's logo, so a badge tells them apart. */
export function SubjectLogo({ uri, size, type }: Props) {
  const box = { width: size, height: size };
  return (
    <PlainView style={[styles.frame, box]}>
      <CacheImage
        key={uri}
        source={{ uri: optimizedImage(uri, box) }}
        style={{ ...styles.logo, ...box, borderRadius: size / 2 }}
      />
      {Number(type) === PROGRAMME && <PlainText style={styles.badge}>专业</PlainText>}
    </PlainView>
  );
}

/**
 * The badge is positioned absolutely, so it hangs 4 below the logo without making the frame
 * taller.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  logo: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    bottom: -4,
    paddingHorizontal: 5,
    borderRadius: radii.m,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: colors.brand,
  },
});
