import { nth } from '../data/dice.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { chanceOf } from '../find/chanceOf.ts';
import { listRequirement } from '../find/listRequirement.ts';
import { clientDialogs } from './clientDialogs.ts';
import { answer, newDialog } from './Dialog.ts';
import { type Background, gearCounts, recommend } from './recommend.ts';

/** One of each tier, the weakest first. */
const HOMES = ['成都理工大学', '深圳大学', '宁波大学', '苏州大学', '南京大学'].flatMap((name) =>
  HOME_UNIVERSITIES.filter((home) => home.name === name),
);

const student = (home: number, gpa: number, studyClass = 0): Background => ({
  home: nth(HOMES, home),
  major: '金融学',
  studyClass: nth(STUDY_CLASSES, studyClass),
  gpa,
  experiences: { internship: [], competition: [], scientific: [] },
});

const isRising = (values: number[]) => values.every((one, at) => one >= (values[at - 1] ?? one));

test('a better mark or tier never lowers a chance, and who fails the GPA check only reaches', () => {
  const marks = [60, 78, 82, 85, 88, 91, 100];
  const wrong = PROGRAMMES.filter((programme) => {
    const chances = HOMES.map((home) =>
      marks.map((gpa) => chanceOf(programme, { home, gpa, experiences: 5 })),
    );
    const contradicts = HOMES.some((home, row) => {
      const asked = listRequirement(programme, home);
      const fails = (gpa: number) =>
        asked.kind === 'refused' || (asked.kind === 'accepted' && gpa < asked.score);
      return marks.some((gpa, at) => fails(gpa) && nth(nth(chances, row), at) >= 50);
    });
    const byTier = marks.map((_, at) => chances.map((row) => nth(row, at)));
    return contradicts || ![...chances, ...byTier].every(isRising);
  });
  expect(wrong.map(({ id }) => id)).toEqual([]);
});

test.each([
  [1, 80, 0],
  [1, 88, 1],
  [3, 80, 2],
  [3, 85, 3],
  [4, 83, 1],
  [4, 90, 0],
])('home %i with %i in class %i gets all gears, from different universities', (...who) => {
  const { batch } = recommend(student(...who), {}, []);
  expect(gearCounts(batch)).not.toContain(0);
  expect(batch.length).toBeGreaterThanOrEqual(5);
  expect(new Set(batch.map(({ programme }) => programme.university)).size).toBe(batch.length);
});

test('a weak background gets easier programmes than a strong one, with low chances', () => {
  const [weak, strong] = [student(1, 68), student(4, 92)].map(
    (one) => recommend(one, {}, []).batch,
  );
  const hardest = (batch = weak) => Math.max(...(batch ?? []).map((one) => one.programme.average));
  expect(weak?.length).toBeGreaterThanOrEqual(5);
  expect(weak?.every(({ gear }) => gear === 1)).toBe(true);
  expect(hardest(weak)).toBeLessThan(hardest(strong));
});

test('preferences hold, nothing comes twice, and in the end the answer is empty', () => {
  const dialog = newDialog(1, student(3, 86));
  dialog.preferences = { ambition_areas: '7,11', language_type: '3', language_score: '85' };
  const answers = Array.from({ length: 20 }, () => answer(dialog, '再来'));
  const programmes = dialog.shown.map(({ programme }) => programme);
  expect(new Set(programmes.map(({ university }) => university.region.id))).toEqual(
    new Set([7, 11]),
  );
  expect(programmes.every(({ languages }) => (languages.toefl ?? 999) <= 85)).toBe(true);
  expect(new Set(programmes).size).toBe(programmes.length);
  expect(answers[0]?.preferencestep?.save_key).toBe('ambition_direction');
  expect(answers.at(-1)?.solution.recommend_detail).toEqual([]);
});

test('the client has a long dialog, a full plan and an empty one', () => {
  const dialogs = clientDialogs();
  expect(dialogs.map(({ plan }) => plan.length)).toEqual([6, 16, 0]);
  expect(dialogs[0]?.turns.filter(({ recommend_reason }) => recommend_reason)).toHaveLength(7);
});
