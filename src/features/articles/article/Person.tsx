import { StyleSheet, View } from 'react-native';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { avatarOf } from './articleRules';
import type { Author } from './records';

type Props = { author: Author; note: string; size?: number; onPress?: () => void };

/** An author's picture and name, with a line below. */
export function Person({ author, note, size = 40, onPress }: Props) {
  const Frame = onPress ? Touchable : View;
  return (
    <Frame onPress={onPress} style={styles.person}>
      <CacheImage
        source={{ uri: avatarOf(author) }}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {author.name}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  note: { fontSize: 12, lineHeight: 18, color: colors.faint },
});
