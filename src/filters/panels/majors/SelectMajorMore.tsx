/*
 * Draws the further programme filters from `MapMajorMore`, with a slider added to the tuition
 * group and a score field to the language group. Chips, slider, score field and reset share one
 * state and one `onTap`, which leads to `tap` of the further filters. Height, chip width and gap
 * come from the panel kind. Confirming hands on what `confirm` makes of the state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { PopBottom } from '#/filters/frame/PopBottom';
import { ScoreInput } from '#/filters/frame/ScoreInput';
import { useTaps } from '#/filters/frame/useTaps';
import { MapLangRequire, MapMajorMore } from '#/filters/listFilterTables';
import type { ListFilterQuery, PanelMemory } from '#/filters/types';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { confirm, type FurtherTap, isFiltered, rangeName, start, tap } from './further';
import { TuitionSlider } from './TuitionSlider';

type Props = Counting & {
  previous: PanelMemory;
  onConfirm: (result: ReturnType<typeof confirm>) => void;
};

/**
 * What the controls under the chips are given, so that they read and change the state of the
 * panel.
 */
type Part = { state: ListFilterQuery; onTap: (tap: FurtherTap) => void };

/** 专业特色 is never the group of an offset: only a tap on its name leads there. */
function groupAt(offset: number): number {
  // Offsets from -100 to below 100 give group 0, those from 100 to below 200 give group 1, and the
  // rest give group 2. So -50 gives 0, 150 gives 1, and both -150 and 200 give 2. The outer ranges
  // have to be tested first, or -150 would pass as group 0.
  if (offset < -100 || offset >= 200) return 2;
  return offset < 100 ? 0 : 1;
}

/** The further filters of programmes. */
export function SelectMajorMore({ previous, onConfirm, ...counting }: Props) {
  const { more } = usePanelKind();
  const { counted, queryCount } = useQueryCount(counting);
  const [state, onTap] = useTaps(() => start(counting.query), tap, queryCount);
  const part = { state, onTap };
  // Made anew in each render, so that the range in the title follows the slider. Other groups find
  // no entry here and pass `undefined`.
  const titles: Record<string, ReactNode> = { edu_fee: <TuitionTitle range={rangeName(state)} /> };
  // Looked up by the keys of `MapMajorMore`. Any string is allowed as a key, so renaming one in
  // the table would drop its control without a type error.
  const additions: Record<string, ReactNode> = {
    edu_fee: <TuitionSlider {...part} />,
    lang: <LeastScore {...part} />,
  };
  // Whether a group is marked is left to `isFiltered`, which gets the whole state and not just the
  // group's own field.
  return (
    <>
      <GroupPanel
        height={more.height}
        previous={previous}
        keys={{ group: 'index2', choices: 'scrollY2' }}
        endBand={20}
        groupAt={groupAt}
        groups={MapMajorMore.map(({ key: group, name, child }) => ({
          id: group,
          name,
          isChosen: isFiltered(state, group),
          title: titles[group],
          choices: (
            <>
              <Chips
                options={child}
                isChosen={({ id }) => holds(state[group], id)}
                onPress={({ id }) => onTap({ group, id })}
                width={more.chipWidth}
                gap={more.gap}
              />
              {additions[group]}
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

function TuitionTitle({ range }: { range: string }) {
  const { blue } = usePanelKind();
  return (
    <View style={styles.row}>
      <Text style={styles.title}>
        学费<Text style={styles.small}>（人民币/年）</Text>
      </Text>
      <Text style={[styles.range, { color: blue }]}>{range}</Text>
    </View>
  );
}

function LeastScore({ state, onTap }: Part) {
  const { lang } = state;
  // No choice gives 0 or NaN, and both fail the comparison, as does 1. It is written as "not above
  // 1" because `NaN <= 1` is false and would let a missing value through. The test for `undefined`
  // adds nothing at run time; it narrows the type for `languageType`.
  if (!(Number(lang) > 1) || lang === undefined) return null;
  // One text for the caption and for the input's own label, so that they cannot differ.
  const label = '最低语言要求';
  return (
    <View style={styles.score}>
      <Text style={styles.text}>{label}</Text>
      <ScoreInput
        label={label}
        languageType={lang}
        langList={MapLangRequire}
        value={state.lang_score ?? ''}
        onChangeText={(score) => onTap({ score })}
      />
      <Text style={styles.text}>分</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  small: { fontSize: 10, fontWeight: 'normal', color: colors.faint },
  range: { fontSize: 12 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 12, lineHeight: 17, color: '#4A4E54' },
});
