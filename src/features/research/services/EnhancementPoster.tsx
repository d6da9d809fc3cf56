import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Target } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CHAPTERS } from './posterTexts';

const BLUE = '#254AE8';
const NAVY = '#14295C';

/** Views and words, where a bitmap of this height would weigh megabytes and say nothing to a screen reader. */
export const EnhancementPoster = () => (
  <View style={styles.poster}>
    <LinearGradient colors={[BLUE, '#5B93FF']} style={styles.hero}>
      <View style={styles.emblem}>
        <Target size={220} color="#FFFFFF1F" />
      </View>
      <Text style={styles.onBlue}>Orvane留学 · 背景提升</Text>
      <Text role="heading" style={styles.slogan}>
        {'让你的简历\n不再单薄'}
      </Text>
      <Text style={styles.onBlue}>名校导师指导 · 真实课题 · 看得见的成果</Text>
    </LinearGradient>
    {CHAPTERS.map(({ title, lead, look, items }) => (
      <View key={title}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.lead}>{lead}</Text>
        <View style={styles.cards}>
          {items.map(([name, text], index) => (
            <View key={name} style={[styles.card, look === 'tiles' && styles.tile]}>
              {look === 'steps' && <Text style={styles.number}>{`0${index + 1}`}</Text>}
              <View style={styles.words}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.text}>{text}</Text>
              </View>
            </View>
          ))}
        </View>
      </View>
    ))}
    <LinearGradient colors={['#5B93FF', BLUE]} style={styles.end}>
      <Text style={[styles.title, styles.white]}>从一次免费评估开始</Text>
      <Text style={styles.onBlue}>点击“立即咨询”，顾问为你推荐合适的课题</Text>
    </LinearGradient>
  </View>
);

const styles = createAdaptiveStyleSheet({
  poster: { minHeight: 9120 / 3, justifyContent: 'space-between', backgroundColor: '#F0F4FF' },
  hero: {
    height: 300,
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 28,
    overflow: 'hidden',
  },
  emblem: { position: 'absolute', right: -50, bottom: -30 },
  slogan: { fontSize: 40, lineHeight: 54, fontWeight: '800', color: colors.white },
  onBlue: { fontSize: 14, lineHeight: 22, color: '#FFFFFFE0' },
  title: { fontSize: 22, lineHeight: 32, fontWeight: '700', textAlign: 'center', color: NAVY },
  white: { color: colors.white },
  lead: { marginTop: 4, fontSize: 13, lineHeight: 20, textAlign: 'center', color: colors.faint },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginTop: 8,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 23,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  tile: { width: '48.2%', borderTopWidth: 3, borderColor: BLUE },
  number: { width: 46, fontSize: 26, lineHeight: 34, fontWeight: '800', color: BLUE },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: NAVY },
  text: { fontSize: 12.5, lineHeight: 20, color: colors.text },
  end: { height: 150, justifyContent: 'center', alignItems: 'center', gap: 8 },
});
