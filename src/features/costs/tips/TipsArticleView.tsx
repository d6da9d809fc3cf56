/*
 * Draws one article: its title between two fading rules, then a white card with the content. The
 * markup is first flattened by parseTipsContent into a list of blocks, and Block chooses the
 * drawing of each by its type, in the order of the article.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Picture } from '#/ui/pictures/Picture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { palette } from '../palette';
import { parseTipsContent, type TipsBlock } from './parseTipsContent';
import type { TipsArticle } from './tipsArticles';

/**
 * The card is keyed by the title, so another article builds it anew. The blocks are keyed by index
 * alone and would otherwise be reused for whatever stands at the same place in the next article.
 * Rule appends `00` to `palette.orange` as its alpha, so that colour has to stay a six-digit hex.
 */
export function TipsArticleView({ article: { title, content } }: { article: TipsArticle }) {
  // Parsing runs again when the content changes, not on each redraw.
  const blocks = useMemo(() => parseTipsContent(content), [content]);
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Rule from={0} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Rule from={1} />
      </View>
      <View key={title} style={styles.card}>
        {blocks.map((block, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
          <Block key={index} block={block} />
        ))}
      </View>
    </View>
  );
}

/** Fades in from its left (0) or right (1) end. */
const Rule = ({ from }: { from: number }) => (
  <LinearGradient
    colors={[`${palette.orange}00`, palette.orange]}
    start={{ x: from, y: 0.5 }}
    end={{ x: 1 - from, y: 0.5 }}
    style={styles.rule}
  />
);

function Block({ block }: { block: TipsBlock }) {
  if (block.type === 'img')
    return <Picture source={block.src} contentFit="cover" style={styles.picture} />;
  if (block.type === 'p') return <Text style={styles.p}>{block.text}</Text>;
  // Only h2 and h3 get here, and the type itself names the text style, so the sheet must keep both
  // keys. The ternary turns an empty `num` into null; with `&&` the empty string would land
  // directly in the View, which React Native does not allow outside a Text.
  return (
    <View style={[styles.row, styles.heading]}>
      {block.num ? <Text style={styles.badge}>{block.num}</Text> : null}
      <Text style={styles[block.type]}>{block.text}</Text>
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  panel: { marginHorizontal: 14, marginBottom: 30 },
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  rule: { width: 32, height: 2 },
  title: {
    flexShrink: 1,
    margin: 12,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: palette.ink,
  },
  card: {
    paddingTop: 4,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  heading: { marginTop: 20 },
  badge: {
    width: 18,
    marginRight: 6,
    overflow: 'hidden',
    borderRadius: 9,
    fontSize: 11,
    lineHeight: 18,
    fontWeight: '700',
    color: palette.ink,
    textAlign: 'center',
    backgroundColor: palette.yellow,
  },
  h2: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: palette.ink },
  h3: { flexShrink: 1, fontSize: 13, lineHeight: 19, fontWeight: '500', color: palette.ink },
  p: { marginTop: 10, fontSize: 12, lineHeight: 20, color: colors.text, textAlign: 'justify' },
  picture: { alignSelf: 'center', width: 315, height: 360, marginTop: 10, borderRadius: 10 },
});
