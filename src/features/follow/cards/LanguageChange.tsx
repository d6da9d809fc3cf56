/*
 * Tells of a changed language requirement: a title, then a box with the test, its total and either
 * four skills or a placeholder picture. The country decides whether the box appears at all, and
 * the test's name decides how it is laid out. Total and skills share Change, which turns a signed
 * difference into an arrow and a number.
 */
import { StyleSheet, View } from 'react-native';
import type { LanguageContent } from '#/account/types';
import { isAmerican } from '#/api/regions';
import { ArrowDown, ArrowUp, Languages } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { figureText } from './cardRules';
import { cardStyles, FALL, RISE } from './cardStyles';

/**
 * Compared with `name` exactly, so 'gre' in small letters would get the four skill columns.
 */
const TOTAL_ONLY = ['GRE', 'GMAT', '六级'];
/**
 * Each key is used twice: as the field of the score, and with 'Increase' added as the field of its
 * change. 'Listening' therefore reads `Listening` and `ListeningIncrease`, and its capital letter
 * must stay as it is in the content. The order here is the order of the columns.
 */
const SKILLS = [
  ['Listening', '听力'],
  ['reading', '阅读'],
  ['writing', '写作'],
  ['speaking', '口语'],
] as const;

/** American scores are told in words only. */
export function LanguageChange({ info }: CardProps<LanguageContent>) {
  // An update without content still draws its label, with the fields below undefined.
  const content = info.content ?? {};
  const { title, name, ename, total, totalIncrease } = content;
  const isTotalOnly = TOTAL_ONLY.includes(name ?? '');
  return (
    <View style={cardStyles.body}>
      <CardLabel icon={Languages}>专业语言要求变更</CardLabel>
      <Text style={cardStyles.text}>{title}</Text>
      {!isAmerican(info.country_id) && (
        <View style={[cardStyles.box, styles.box, isTotalOnly && styles.low]}>
          <View style={styles.test}>
            {Boolean(name) && <Text style={cardStyles.title}>{name}</Text>}
            {Boolean(ename) && <Text style={cardStyles.note}>{ename}</Text>}
          </View>
          <View style={styles.panel}>
            <View style={[styles.total, isTotalOnly && styles.centred]}>
              <Text style={cardStyles.note}>总分要求</Text>
              <View style={isTotalOnly ? styles.beside : styles.under}>
                <Text style={cardStyles.figure}>{total}</Text>
                <Change by={totalIncrease} />
              </View>
            </View>
            <View style={cardStyles.rule} />
            {isTotalOnly ? (
              <View style={[cardStyles.column, styles.centred]}>
                <SizedPicture
                  source="harmony/empty_new.png"
                  width={72}
                  height={60}
                  contentFit="contain"
                />
              </View>
            ) : (
              SKILLS.map(([key, label]) => (
                <View key={key} style={cardStyles.column}>
                  <Text style={cardStyles.note}>{label}</Text>
                  <Text style={styles.score}>{figureText(content[key])}</Text>
                  <Change by={content[`${key}Increase`]} />
                </View>
              ))
            )}
          </View>
        </View>
      )}
    </View>
  );
}

function Change({ by }: { by: LanguageContent['totalIncrease'] }) {
  // Number copes with figures sent as text: '-5' becomes -5. Null becomes 0 and undefined becomes
  // NaN. Both are falsy, as is '0', so the next line shows nothing for them.
  const change = Number(by);
  if (!change) return null;
  // Direction is carried by arrow, colour and word, which is why the number is printed without its
  // sign. A change of -5 gives a falling arrow, 5, and the spoken label 降低5.
  const [Arrow, color, word] = change > 0 ? [ArrowUp, RISE, '提高'] : [ArrowDown, FALL, '降低'];
  return (
    <View accessible aria-label={`${word}${Math.abs(change)}`} style={styles.beside}>
      <Arrow size={11} strokeWidth={2.5} color={color} />
      <Text style={[cardStyles.note, { color }]}>{Math.abs(change)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', padding: 4 },
  low: { height: 78 },
  test: { width: 60, justifyContent: 'center', alignItems: 'center' },
  panel: {
    flex: 1,
    flexDirection: 'row',
    paddingVertical: 5,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  total: { minWidth: 70, alignItems: 'center', gap: 2, paddingHorizontal: 8 },
  centred: { justifyContent: 'center' },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 1 },
  under: { alignItems: 'center', gap: 2 },
  score: { fontSize: 15, lineHeight: 26, color: colors.title },
});
