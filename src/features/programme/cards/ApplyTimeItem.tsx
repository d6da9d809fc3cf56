/*
 * Draws the card of one intake from its batches. The state holds the chosen batch and the step its
 * timeline starts at; `firstChoice` sets both at first and a pressed chip sets them again through
 * `leftStepOf`. Several batches get a row of chips, while a single one is named in the title
 * instead. The chosen batch feeds the `RoundTimeline` and most of the notes below it. An intake
 * without batches keeps its title and can still show the notes that come from the intake itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pointer } from '#/ui/Pointer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ApplyTimeBatch, ApplyTimeIntake } from '../records';
import { RoundTag, type RoundTagName } from './RoundTag';
import { RoundTimeline } from './RoundTimeline';
import { CAMP, EARLY, firstChoice, leftStepOf, RUNNING } from './timeline';

type Props = { data: ApplyTimeIntake; isShowSummer: boolean; isShowEarly: boolean };

const SPRING = { ground: ['#EFF5FF', '#FAFCFF'], accent: colors.brand, rocket: 1 } as const;
const OTHER_SEASON = { ground: ['#F5F6FF', '#F5F7FF'], accent: '#7650FD', rocket: 2 } as const;
/**
 * Looked up by a batch's `head`. Any other head, or none, has no entry here and leaves the title
 * without a suffix.
 */
const SUFFIXES: Record<number, string> = { [EARLY]: '（提前批）', [CAMP]: '（夏令营）' };
const STATUS_NAMES: Record<number, [string, string]> = {
  1: ['unstart', '未开始'],
  2: ['inprogress', '进行中'],
};

function StatusIcon({ batch }: { batch: ApplyTimeBatch }) {
  // A missing status is read as 0, which has no entry, so it looks ended just as status 3 does.
  const [name, word] = STATUS_NAMES[batch.status ?? 0] ?? ['end', '已结束'];
  return (
    <SizedPicture source={`orv-app/univ/icon-${name}.png`} alt={word} width={31} height={15} />
  );
}

/** One intake: its batches, the dates of the chosen one, and what to know about them. */
export function ApplyTimeItem({ data, isShowSummer, isShowEarly }: Props) {
  const batches = data.children ?? [];
  // The initializer runs on mount only, so later data does not move the choice. With statuses 3
  // and 2, and the second batch at 100, 100, 100, 40 and 0 percent, it starts as batch 1, step 2.
  // `taps` grows with each press and is the key of the timeline: a press mounts it anew, even on
  // the chip already chosen, and it scrolls to its left step again.
  const [choice, setChoice] = useState(() => ({ ...firstChoice(batches), taps: 0 }));
  // Whatever is not exactly 春, a missing season included, gets the second look.
  const { ground, accent, rocket } = data.enroll_time === '春' ? SPRING : OTHER_SEASON;
  // Undefined if there are no batches, since the choice is then 0 in an empty list. The timeline
  // is left out and `steps` is empty.
  const chosen = batches[choice.batch];
  // Set for a single batch only. A lone batch with head 1 puts （提前批） and its status icon in the
  // title, as there are no chips to carry them.
  const only = batches.length === 1 ? chosen : undefined;
  const steps = chosen?.children ?? [];

  // The order here is the order on the card. A condition that fails, or a text that is missing or
  // empty, leaves a falsy value, and the rendering below skips that row. The names serve as keys,
  // so each may stand here once.
  const notes: [RoundTagName, string | false | null | undefined][] = [
    ['夏令营', isShowSummer && data.camp_desc],
    ['提前批次', isShowEarly && data.ahead_desc],
    ['进行中', chosen?.status === RUNNING && chosen.endInfo],
    [
      'on hold',
      steps.some(({ hold }) => hold) && '申请量过大，相应的申请有延迟或者无法拿到offer的风险。',
    ],
    ['国际生', steps.some((step) => step.global) && '本条是指国际生截止日期'],
  ];

  return (
    <LinearGradient colors={ground} style={styles.card}>
      <View style={styles.centred}>
        <Text style={styles.title}>
          {`${data.year ?? ''}年${data.enroll_time ?? ''}季入学${SUFFIXES[only?.head ?? 0] ?? ''}`}
        </Text>
        {only && <StatusIcon batch={only} />}
      </View>
      {batches.length > 1 && (
        <View role="tablist" style={[styles.centred, styles.chips]}>
          {batches.map((batch, index) => {
            // Compared by identity, which works because `chosen` is taken from this same array.
            const isChosen = batch === chosen;
            return (
              <Touchable
                // biome-ignore lint/suspicious/noArrayIndexKey: a batch is its place
                key={index}
                role="tab"
                aria-selected={isChosen}
                hitSlop={6}
                onPress={() =>
                  setChoice({ batch: index, step: leftStepOf(batch), taps: choice.taps + 1 })
                }
                style={[styles.chip, isChosen && styles.chosenChip]}
              >
                <Text numberOfLines={1} style={[styles.label, isChosen && styles.chosenLabel]}>
                  {batch.label}
                </Text>
                <View style={styles.status}>
                  <StatusIcon batch={batch} />
                </View>
                {isChosen && <Pointer color={colors.brand} />}
              </Touchable>
            );
          })}
        </View>
      )}
      {chosen && (
        <RoundTimeline
          key={choice.taps}
          steps={steps}
          leftStep={choice.step}
          accent={accent}
          rocket={`orv-app/univ/icon-rocket-${rocket}.png`}
        />
      )}
      {notes.map(([name, text]) =>
        text ? (
          <View key={name} style={styles.note}>
            <RoundTag name={name} />
            <Text style={styles.noteText}>{text}</Text>
          </View>
        ) : null,
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, paddingVertical: 12, borderRadius: radii.m },
  centred: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  chips: { flexWrap: 'wrap', gap: 14, marginTop: 8, marginBottom: 2 },
  chip: {
    width: 78,
    height: 20,
    justifyContent: 'center',
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  chosenChip: { backgroundColor: colors.brand },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: colors.faint },
  chosenLabel: { color: colors.white },
  status: { position: 'absolute', top: -11, right: -11 },
  note: { alignSelf: 'stretch', flexDirection: 'row', gap: 6, paddingHorizontal: 12 },
  noteText: { flex: 1, marginTop: -1, fontSize: 11, lineHeight: 16, color: colors.text },
});
