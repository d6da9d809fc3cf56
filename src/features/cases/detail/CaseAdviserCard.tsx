/*
 * Shows the consultant who served the student, with a badge, a note, an introduction and questions
 * to ask. The case's own words replace the consultant's general level and tags where they exist.
 * Presses on the body and on a question reach gotoClue as true, while AdviserBox gets the function
 * itself for its own presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AdviserBox } from '#/cards/detail/AdviserBox';
import { QuestionChips } from '#/cards/detail/QuestionChips';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { CaseDetail, ServiceTeacher } from './CaseDetail';

type Props = {
  all: CaseDetail;
  data: ServiceTeacher;
  /** False for the button, true for all the rest. */
  gotoClue: (isBody: boolean) => void;
};

/** The consultant who served a case's student. What is said for this case comes before what always is. */
export function CaseAdviserCard({ all, data, gotoClue }: Props) {
  const { adviser_self_tag, adviser_tag2, other_ask } = all;
  // The case's own tag follows a thin separator; otherwise level and position are joined into one
  // label, either of which may be missing.
  const badge = adviser_self_tag ? (
    <>
      <View style={styles.separator} />
      <Text numberOfLines={1} style={[styles.intro, styles.rest]}>
        {adviser_self_tag}
      </Text>
    </>
  ) : (
    <SmallTag text={`${data.level ?? ''}${data.position ?? ''}`} tone="amber" />
  );
  // Without a note for the case, the tag string is split at blanks, so "a b" gives two labels;
  // without a tag nothing is drawn.
  const note = adviser_tag2 ? (
    <>
      <SizedPicture source="orv-app/case/adviser-tag.png" width={15} height={16} />
      <Text numberOfLines={1} style={[styles.highlight, styles.rest]}>
        {adviser_tag2}
      </Text>
    </>
  ) : (
    data.tag?.split(' ').map((tag) => <SmallTag key={tag} text={tag} tone="outlined" />)
  );

  // The card is neither one accessible element nor a tab stop, so screen readers and the keyboard
  // reach the controls inside it instead.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => gotoClue(true)} style={styles.card}>
      <AdviserBox adviser={data} portraitSize={40} badge={badge} note={note} onConsult={gotoClue} />
      {Boolean(data.desc) && (
        <Text numberOfLines={2} style={styles.intro}>
          {data.intro}
        </Text>
      )}
      {other_ask?.length ? (
        <QuestionChips questions={other_ask} onAsk={() => gotoClue(true)} />
      ) : null}
    </Pressable>
  );
}

/**
 * rest takes the width left in its row, which is what lets a long single line be cut instead of
 * pushing its neighbours out.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderWidth: 1, borderColor: colors.line, borderRadius: radii.s },
  rest: { flex: 1 },
  separator: { width: 1, height: 12, backgroundColor: colors.line },
  intro: { fontSize: 12, lineHeight: 18, color: colors.faint },
  highlight: { fontSize: 10, lineHeight: 16, color: colors.faint },
});
