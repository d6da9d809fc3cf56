/*
 * Lays out the title row and the body text of a notice, with the unread badge at the end of the
 * row.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { NewMark } from './NewMark';
import type { NoticeRecord } from './NoticeRecord';

/**
 * Whether the badge shows is up to the caller's isNew; news.is_new is not read here.
 */
type Props = { news: NoticeRecord; isNew: boolean; numberOfLines: number };

/** Title and words of a message, the same on every card. */
export function NoticeText({ news, isNew, numberOfLines }: Props) {
  return (
    <View style={styles.text}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {news.title_notice}
        </Text>
        {isNew && <NewMark />}
      </View>
      <Text numberOfLines={numberOfLines} style={styles.content}>
        {news.content_notice}
      </Text>
    </View>
  );
}

/**
 * With flex 1 the title takes the width that the badge leaves, and its single line is cut there.
 */
const styles = StyleSheet.create({
  text: { paddingHorizontal: 14, paddingVertical: 12, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  content: { fontSize: 13, lineHeight: 19, color: colors.faint },
});
