/*
 * Draws the small "NEW" badge that NoticeText puts beside an unread title.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** On a message that the student hasn't read yet. */
export function NewMark() {
  return (
    <View style={styles.mark}>
      <Text style={styles.word}>NEW</Text>
    </View>
  );
}

/**
 * The radius of 7.5 is half the height of 15, which rounds the ends fully; only the bottom left
 * corner stays nearly square.
 */
const styles = StyleSheet.create({
  mark: {
    width: 30,
    height: 15,
    borderRadius: 7.5,
    borderBottomLeftRadius: 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.danger,
  },
  word: { fontSize: 9, lineHeight: 12, fontWeight: '700', color: colors.white },
});
