/*
 * Draws a chip group for each entry of `MapCaseBg`, with two score fields under the language
 * group, and a bottom bar that resets or confirms. Chips, score fields and reset all go through
 * `onTap` to `tap`, which returns the next state and the fields to count. The score fields show
 * the text as it was typed; `confirm` settles it for the result.
 */
import { StyleSheet, View } from 'react-native';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { Chips } from '#/filters/frame/Chips';
import { holds, idsIn } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { PopBottom } from '#/filters/frame/PopBottom';
import { ScoreInput } from '#/filters/frame/ScoreInput';
import { useTaps } from '#/filters/frame/useTaps';
import { MapCaseBg } from '#/filters/listFilterTables';
import type { ListFilterQuery, PanelMemory } from '#/filters/types';
import { Text } from '#/ui/text/Text';
import { type BackgroundTap, confirm, scoredTest, TESTS, tap } from './background';

type Props = Counting & {
  previous: PanelMemory;
  onConfirm: (result: ReturnType<typeof confirm>) => void;
};

/** What an applicant brought: university at home, grades, language score. */
export function SelectCaseBg({ previous, onConfirm, ...counting }: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  // The whole query is the start, not just the fields drawn here, so that confirming gives its
  // other fields back too.
  const [state, onTap] = useTaps(() => counting.query, tap, queryCount);
  return (
    <>
      <GroupPanel
        height={300}
        previous={previous}
        keys={{ group: 'index3', choices: 'scrollY3' }}
        endBand={20}
        groups={MapCaseBg.map(({ key: group, name, child }) => ({
          id: group,
          name,
          isChosen: idsIn(state[group]).length > 0,
          choices: (
            <>
              <Chips
                options={child}
                isChosen={({ key }) => holds(state[group], key)}
                onPress={({ key }) => onTap({ group, key })}
              />
              {group === 'lang_score_status' && <ScoreRange state={state} onTap={onTap} />}
            </>
          ),
        }))}
      />
      <PopBottom
        {...counted}
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(confirm(state))}
      />
    </>
  );
}

/**
 * Each input writes its raw text into its own bound. A text such as "6." has to stay in the state
 * as it is, or the dot would vanish before the next digit is typed.
 */
function ScoreRange({
  state,
  onTap,
}: {
  state: ListFilterQuery;
  onTap: (tap: BackgroundTap) => void;
}) {
  const test = scoredTest(state);
  // Nothing is drawn while no test is chosen, or one without a `max`, because `scoredTest` then
  // finds none. A test whose key is 0 or empty is passed over as well.
  if (!test?.key) return null;
  // Both ends of the range belong to the same test, so they share these props.
  const field = { languageType: test.key, langList: TESTS };
  return (
    <View style={styles.range}>
      <Text style={styles.text}>{`请输入${test.name}成绩范围`}</Text>
      <View style={styles.fields}>
        <ScoreInput
          {...field}
          label="最低成绩"
          value={state.lang_total_score_down ?? ''}
          onChangeText={(score) => onTap({ bound: 'lang_total_score_down', score })}
        />
        <Text style={styles.text}>至</Text>
        <ScoreInput
          {...field}
          label="最高成绩"
          value={state.lang_total_score_up ?? ''}
          onChangeText={(score) => onTap({ bound: 'lang_total_score_up', score })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  range: { gap: 8 },
  fields: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { fontSize: 12, lineHeight: 17, color: '#4A4E54' },
});
