/*
 * Renders a `Board` as one long vertical scroll of pictures, texts, offers, cases, articles and
 * links to other boards. It fetches nothing: the record comes in complete, with gaps already
 * filled by `readBoard`, and the sentences come from boardTexts. Taps on a university, case,
 * article or other board run through one helper that records the click and then navigates. The
 * only state is whether the outer scroll may move, and its setter is handed to `BoardCases`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { WIDTH } from '#/core/device/layout';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { ChevronRight } from '#/ui/icons';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { BoardCases } from './BoardCases';
import { Highlights, TopTable } from './BoardOffers';
import type { Board } from './board';
import { closingText, ferryText, introText, otherBoardText, trustText } from './boardTexts';
import { ReadingCard, ReadingRow } from './ReadingCard';

/**
 * A missing, null or empty address renders nothing, so the section leaves no hole in the column.
 * The address is also the key: another picture mounts a new image instead of reusing the state of
 * the former one.
 */
const Picture = ({ uri, width }: { uri?: string | null; width: number }) =>
  uri ? <AutoImage key={uri} source={{ uri }} width={width} style={styles.picture} /> : null;

export function BoardPage({ board, record }: { board: Board; record: FooterRecord }) {
  // `ground` serves twice: behind the whole page, and as the colour of the link line in the
  // reading rows, which lie on white cards.
  const { pictures, ground, tint, ink } = board;
  // `BoardCases` can freeze the page through the setter. Whatever sets this to false must set it
  // to true again, or the page can no longer be scrolled.
  const [scrolls, setScrolls] = useState(true);
  // The same id goes into the click record and into the address. An article with id 7 is recorded
  // with `related_id: 7`, then the route 'article' opens with `id: 7`.
  const open = (route: ScreenName, button: number, id: Id) => {
    record(button, { related_id: id });
    newRouteTo(addressTo(route, { id }));
  };

  return (
    <ScrollView
      scrollEnabled={scrolls}
      style={{ backgroundColor: ground }}
      contentContainerStyle={styles.content}
    >
      <View style={styles.top}>
        <Picture uri={pictures.m1} width={WIDTH} />
      </View>
      <View style={[styles.block, styles.intro]}>
        <Text style={[styles.text, { color: ink }]}>{introText(board)}</Text>
        <Highlights board={board} />
      </View>
      <Picture uri={pictures.m2} width={WIDTH - 20} />
      <TopTable board={board} onPress={(id) => open('univ', ClickTypes.UnivDetail, id)} />

      <Text style={[styles.text, styles.inset]}>{ferryText(board)}</Text>
      <Picture uri={pictures.m3} width={WIDTH - 20} />
      <BoardCases
        board={board}
        onPress={(id) => open('case', ClickTypes.CaseDetail, id)}
        setPageScrolls={setScrolls}
      />
      <Text style={[styles.text, styles.hint]}>上下滑动浏览更多</Text>

      <View style={[styles.block, styles.articles, { backgroundColor: tint }]}>
        <Text style={[styles.text, styles.inset, { color: ink }]}>{trustText(board)}</Text>
        <Picture uri={pictures.m4} width={WIDTH - 108} />
        {board.articleGroups.map(({ id, college_name, major_name, articles }) => (
          <ReadingCard key={id} title={`${college_name ?? ''} · ${major_name ?? ''}`}>
            {articles?.map((article) => (
              <ReadingRow
                key={article.id}
                cover={article.cover}
                text={article.title}
                color={ground}
                onPress={() => open('article', ClickTypes.ArticleDetail, article.id)}
              />
            ))}
          </ReadingCard>
        ))}
      </View>

      <Text style={[styles.text, styles.inset]}>{closingText(board)}</Text>
      <Text style={[styles.text, styles.heading]}>更多推荐</Text>
      {board.otherBoards.map((other) => (
        <ReadingCard key={other.id} title={`Orvane留学x${other.college_name ?? ''}战绩榜`}>
          <ReadingRow
            cover={other.cover}
            text={otherBoardText(other)}
            color={ground}
            onPress={() => open('achievement', ClickTypes.Achievement, other.id)}
          />
        </ReadingCard>
      ))}
      <Touchable hitSlop={12} onPress={() => newRouteTo('achievementlist')} style={styles.all}>
        <Text style={styles.text}>查看全部战绩榜</Text>
        <ChevronRight size={16} color={colors.white} />
      </Touchable>
    </ScrollView>
  );
}

/**
 * The first picture is positioned absolutely inside the scrolled content, so it moves with the
 * page but takes no room in the column. `paddingTop: 198` makes the white intro block start 198
 * down, over the lower part of a taller picture.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 198, paddingBottom: 24 },
  top: { position: 'absolute', top: 0 },
  picture: { alignSelf: 'center' },
  block: { marginHorizontal: 15, paddingVertical: 18, borderRadius: radii.m },
  intro: { paddingHorizontal: 12, backgroundColor: colors.white },
  articles: { gap: 14 },
  text: { fontSize: 13, lineHeight: 24, textAlign: 'center', color: colors.white },
  inset: { paddingHorizontal: 20 },
  hint: { textDecorationLine: 'underline' },
  heading: { marginTop: 8, fontSize: 18, fontWeight: '600' },
  all: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center' },
});
