import { StyleSheet, View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Id } from '../records';

type Word =
  | 'title_news'
  | 'logo_univ'
  | 'univ_log'
  | 'big_class'
  | 'small_class'
  | 'cuniv_news'
  | 'cmajr_news'
  | 'exp';

export type ReasonCase = { id_news: Id } & Partial<
  Record<Word, string | null> & Record<'b_same_univ' | 'year_aply' | 'gpa', Id | null>
>;

const backgroundLine = ({ cuniv_news, cmajr_news, gpa }: ReasonCase) =>
  [cuniv_news, [cmajr_news, gpa].filter(Boolean).join('/ ')].filter(Boolean).join('/');

const Fact = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.fact}>
    <SizedPicture
      source={`orv-app/univ-list/icon-case-${icon}.png`}
      width={11}
      contentFit="contain"
    />
    <Text numberOfLines={1} style={styles.factText}>
      {text}
    </Text>
  </View>
);

/** Somebody who was admitted. */
export function CaseItemV2({ data, onPress }: { data: ReasonCase; onPress: (id: Id) => void }) {
  const chips = new Set([data.year_aply, data.big_class, data.small_class].filter(Boolean));
  return (
    <Touchable onPress={() => onPress(data.id_news)} style={styles.card}>
      <SizedPicture
        source={data.logo_univ || data.univ_log}
        width={adaptW(64)}
        contentFit="contain"
        style={styles.logo}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {data.title_news}
        </Text>
        <View style={styles.chips}>
          {[...chips].map((chip) => (
            <Text key={chip} style={styles.chip}>
              {chip}
            </Text>
          ))}
        </View>
        <Fact icon="gpa" text={backgroundLine(data)} />
        {!!data.exp && <Fact icon="exp" text={data.exp} />}
      </View>
      {Number(data.b_same_univ) === 1 && (
        <SizedPicture
          source="orv-app/ai/same_school_case.png"
          alt="同校案例"
          width={50}
          style={styles.badge}
        />
      )}
    </Touchable>
  );
}

const styles = createAdaptiveStyleSheet({
  card: {
    flexDirection: 'row',
    gap: 7,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#EBEBEB',
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  logo: { borderWidth: StyleSheet.hairlineWidth, borderColor: '#E6E6E6', borderRadius: 2 },
  texts: { flex: 1 },
  title: {
    height: 46,
    paddingRight: 10,
    fontSize: 14,
    lineHeight: 23,
    fontWeight: '600',
    color: colors.title,
  },
  chips: { height: 24, flexDirection: 'row', flexWrap: 'wrap', gap: 6, overflow: 'hidden' },
  chip: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 19,
    color: '#3F6EC4',
    backgroundColor: '#EEF6FF',
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { flex: 1, fontSize: 12, lineHeight: 19, color: colors.text },
  badge: { position: 'absolute', top: -2, right: -5 },
});
