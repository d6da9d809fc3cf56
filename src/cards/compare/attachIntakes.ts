import type { ComparisonAnswer, Intake, PkItem, Timeline } from './records';

/** A missing label, null and the empty text are three different labels. */
const keyOf = ({ year, enroll_time, enroll_time_origin }: Intake | Timeline, label: unknown) =>
  `${year}_${enroll_time}_${enroll_time_origin}${label}`;

/** Gives each column a field for every intake, "time0", "time1" …: its own dates, or an empty record. */
export function attachIntakes(answer: ComparisonAnswer | null): {
  columns: PkItem[];
  intakes: Intake[];
} {
  const intakes = (answer?.appTimeCompair ?? []).map((intake, index) => ({
    ...intake,
    value: `time${index}`,
  }));
  const columns = (answer?.data ?? []).map((column) => {
    const timelines = intakes.map((intake) => {
      const key = keyOf(intake, intake.ahead_label);
      return [intake.value, column.apptime_v2?.find((one) => keyOf(one, one.label) === key) ?? {}];
    });
    return { ...column, ...Object.fromEntries(timelines) };
  });
  return { columns, intakes };
}
