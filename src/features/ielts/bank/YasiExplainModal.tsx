/*
 * Explains the question bank in a card with three tabs: scoring, the parts of the exam, and the
 * change of seasons. The contents are fixed elements made once when the module loads, and the
 * modal merely picks one by the index it keeps. The scoring tab passes a made-up grading to the
 * same panels that take a real `Grading`, so a change to that type or those panels shows here too.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AdviceBlocks } from '../answers/AdviceBlocks';
import { ScorePanel } from '../answers/ScorePanel';
import { Art } from '../page/Art';
import { PictureCard } from '../page/PictureCard';
import { Segments } from '../page/Segments';
import { tints } from '../page/tints';
import type { Grading } from '../records';

/**
 * Written by hand, so the average has to be kept in step with the four scores: (6 + 6 + 7 + 6) / 4
 * = 6.25, which IELTS rounding takes up to 6.5.
 */
const SAMPLE: Grading = {
  fluent_score: 6,
  vocabulary_score: 6,
  syntax_score: 7,
  sounds_score: 6,
  average_score: 6.5,
  fluent_advise:
    '回答基本连贯，但 “I don’t like fish” 重复了三次。说完观点后直接给出原因，会更流畅。',
  vocabulary_advise:
    '用 “bad smell” 形容鱼腥味不够准确，可以换成 “fishy smell”；“don’t like” 也可以说成 “I’m not keen on”。',
  syntax_advise:
    '句式有变化。“I don’t like fish, so it has many bones” 用错了连接词，表示原因应该用 because。',
  sounds_advise: '发音总体清晰。“delicious” 的重音在第二个音节，句子里的关键词也可以读得更重一些。',
  overall_advise:
    '你说清了不喜欢吃鱼的原因。减少重复、用准连接词，再补充一次亲身经历，分数还能提高。',
};

/**
 * Pairs of name and text. The name also serves as the React key and so has to be unique.
 */
const PARTS = [
  [
    'Part1',
    '日常对话。考官会围绕你的个人经历提问，比如家乡、学习和爱好。每题回答三句话左右，约20到25秒。',
  ],
  [
    'Part2',
    '个人陈述。你会拿到一张题卡，有1分钟准备，可以用纸笔做笔记，然后陈述2分钟。超时会被考官打断，但不会因此扣分。',
  ],
  [
    'Part3',
    '深入讨论。考官会就Part2的话题进一步提问，你需要给出观点并说明理由。每题回答约35到45秒。',
  ],
];

/**
 * The colon and the unit are passed in as text, so the sample's punctuation is settled here and
 * not in the panels.
 */
const Scoring = () => (
  <>
    <Text style={styles.text}>
      每条练习录音都会由AI从流利、词汇、语法、发音四个方面打分，逐项给出建议，最后得出参考评分。
      <Text style={styles.marked}>录音设为公开或私密，都不影响评分</Text>；
      <Text style={styles.marked}>回答越充分，评分越接近真实考试</Text>
      。下面是一份示例：
    </Text>
    <ScorePanel grading={SAMPLE} colon=":" />
    <AdviceBlocks grading={SAMPLE} unit=" 分" />
  </>
);

const Parts = () => (
  <>
    <Text style={styles.text}>雅思口语考试分为三个Part:</Text>
    {PARTS.map(([name, text]) => (
      <View key={name}>
        <Text style={[styles.text, styles.marked]}>{name}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </>
);

const Seasons = () => (
  <Text style={styles.text}>
    雅思口语官方题库每年更新三次，分别在1月、5月和9月，全球同步换题。每次换季，我们都会尽快收录当季新题，并在题目左上角标注“新题”。
  </Text>
);

/**
 * These elements exist before `styles` below has its value. That works because the components run
 * at render, not here; calling them as functions in this table would fail on `styles`.
 */
const TABS = [
  { name: '评分建议', content: <Scoring /> },
  { name: '考试题型', content: <Parts /> },
  { name: '换季说明', content: <Seasons /> },
];

export function YasiExplainModal({ layer }: { layer: LayerControl }) {
  // An index into `TABS`. It is also the key of the scroll view, so a change of tab mounts a new
  // one that starts at the top instead of keeping the offset of the tab before.
  const [tab, setTab] = useState(0);
  return (
    <PictureCard layer={layer} ground="assets/yasi_list_modal_bg.png" style={styles.card}>
      <View style={styles.mascot}>
        <Art name="mobile/new-logo/8.png" size={200} />
      </View>
      <Text style={styles.title}>题库说明</Text>
      <Segments tabs={TABS} chosen={tab} onChoose={setTab} color={colors.title} />
      <ScrollView key={tab} style={styles.area} contentContainerStyle={styles.content}>
        <Text style={styles.heading}>{TABS[tab]?.name}</Text>
        {TABS[tab]?.content}
      </ScrollView>
    </PictureCard>
  );
}

/**
 * The mascot hangs over the upper edge of the card, for which `card` leaves room by its margin and
 * padding. It takes no touches. The fixed height of `area` keeps the card the same size for short
 * and long tabs.
 */
const styles = createAdaptiveStyleSheet({
  card: { marginTop: 80, paddingTop: 44, paddingBottom: 16, gap: 12 },
  mascot: { position: 'absolute', top: -100, alignSelf: 'center', pointerEvents: 'none' },
  title: {
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.title,
  },
  area: { height: 400 },
  content: { paddingHorizontal: 16, gap: 12 },
  heading: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  text: { fontSize: 13, lineHeight: 21, color: colors.text },
  marked: { fontWeight: '600', color: tints.blue },
});
