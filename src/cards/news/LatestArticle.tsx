/*
 * Draws the articles that `withHeadBlock` has gathered into one row, each as a title with two
 * short notes. The feed's kind decides which notes appear and under which page a tap opens the
 * article.
 */
import { StyleSheet, View } from 'react-native';
import type { FeedArticle } from '#/api/records/home';
import { adaptW, BaseStyle } from '#/core/device/layout';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { rowId } from './articleFeed';
import { cardFrame } from './cardFrame';
import type { FeedKind } from './feedKinds';
import { openArticle } from './openArticle';
import { relativeTime } from './relativeTime';

type Props = { list: readonly FeedArticle[]; kind: FeedKind };

/** The newest articles in one block at the head of their feed. */
export function LatestArticle({ list, kind: { pageId, says } }: Props) {
  // One guarded function serves all rows of the block; which article to open is passed at the tap.
  const open = usePressGuard((article: FeedArticle) => openArticle(article, pageId), 600, 'run');
  // Keys are found by position, so they must be made from the same list in the same order. An
  // article with id 7 and no `id_news` starts from '/7'.
  const keys = uniqueKeys(list.map(rowId));
  return (
    <View style={[cardFrame, styles.block]}>
      {list.map((article, place) => {
        const { title, name, reading, time } = article;
        const readers = `${reading ?? 0}阅读`;
        // The age comes after the readers, but a name comes before them. An empty name falls back
        // to the fixed one as a missing one does, while `reading` gives way to 0 when it is null
        // or undefined.
        const notes =
          says === 'age' ? [readers, relativeTime(time)] : [name || 'Orvane留学', readers];
        return (
          <Touchable key={keys[place]} onPress={() => open(article)}>
            <Text numberOfLines={1} style={[BaseStyle.f16, BaseStyle.w5, styles.title]}>
              {title}
            </Text>
            <View style={styles.notes}>
              {notes.map((note) => (
                <Text key={note} style={[BaseStyle.f12, styles.note]}>
                  {note}
                </Text>
              ))}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: adaptW(12) },
  title: { color: colors.title },
  notes: { flexDirection: 'row', gap: adaptW(15), marginTop: adaptW(6) },
  note: { color: colors.faint, fontVariant: ['tabular-nums'] },
});
