/*
 * Shows an adviser, the written analysis of the programme and the questions others ask. Two
 * advisers are at work: the first of booth_adviser fills the box at the top, while parse_adviser
 * answers for the analysis and the questions. Each tap goes to openClue with a name for its spot
 * and the adviser concerned, so that the page can tell the entries apart.
 */
import { StyleSheet, View } from 'react-native';
import { AdviserBox } from '#/cards/detail/AdviserBox';
import { QuestionChips } from '#/cards/detail/QuestionChips';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { MutiRow } from '../cards/MutiRow';
import type { SectionProps } from './SectionProps';

/** Fewer offers than this are nothing to speak of. */
const MANY_OFFERS = 6;

export function AnalysisSection({ info, openClue }: SectionProps) {
  const { parse_adviser, other_ask } = info;
  // An empty or missing list leaves out the box, but the analysis below still shows.
  const adviser = info.booth_adviser?.[0];
  const helped = adviser?.help_count ?? 0;
  // From 6 offers on, a sentence tells of them; with 5, or with no count, the adviser's tags stand
  // there instead. The tags serve as keys and so must differ from each other.
  const note =
    helped >= MANY_OFFERS ? (
      <Text numberOfLines={2} style={styles.note}>
        {`我已帮${helped}位同学拿到${info.univ_name ?? ''}offer`}
      </Text>
    ) : (
      adviser?.tag?.map((tag) => <SmallTag key={tag} text={tag} tone="outlined" />)
    );

  // The questions hang on a ternary, because with && an empty list would leave a bare 0 as a
  // child, and React Native accepts text only inside Text.
  return (
    <SectionBox title="顾问解析">
      <View style={styles.panel}>
        {adviser && (
          <View style={styles.adviser}>
            <AdviserBox
              adviser={adviser}
              portraitSize={46}
              badge={
                <SmallTag text={`${adviser.level ?? ''}${adviser.position ?? ''}`} tone="amber" />
              }
              note={note}
              onConsult={(isPortrait) =>
                openClue(isPortrait ? 'analysisPortrait' : 'analysis', adviser)
              }
            />
          </View>
        )}
        <View style={styles.analysis}>
          <SizedPicture source="orv-app/search/yinhao-up.png" width={21} height={20} />
          <MutiRow
            data={info.base?.viewpoint_app ?? []}
            hasConsultant={Boolean(parse_adviser)}
            handleClick={() => openClue('analysisEnd', parse_adviser)}
          />
        </View>
      </View>
      {other_ask?.length ? (
        <>
          <Text style={styles.asked}>大家都在问</Text>
          <QuestionChips questions={other_ask} onAsk={() => openClue('question', parse_adviser)} />
        </>
      ) : null}
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 2, borderRadius: radii.m, backgroundColor: '#F1F6FF' },
  adviser: { padding: 10 },
  note: { flex: 1, fontSize: 11, lineHeight: 15, color: colors.faint },
  analysis: { padding: 10, borderRadius: 6, backgroundColor: colors.white },
  asked: { marginTop: 14, marginBottom: 8, fontSize: 14, fontWeight: '600', color: colors.title },
});
