import { nth } from '../data/dice.ts';
import { HOME_MAJORS } from '../data/homeMajors.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { chanceOf } from '../find/chanceOf.ts';
import { listRequirement } from '../find/listRequirement.ts';
import { clientDialogs } from './clientDialogs.ts';
import { answer, newDialog } from './Dialog.ts';
import type { Preferences } from './preferences.ts';
import { type Background, gearCounts, rate, recommend } from './recommend.ts';
import { reasonText } from './words.ts';

/** One of each tier, the weakest first. */
const HOMES = ['成都理工大学', '深圳大学', '宁波大学', '苏州大学', '南京大学'].flatMap((name) =>
  HOME_UNIVERSITIES.filter((home) => home.name === name),
);

const MAJORS = HOME_MAJORS.filter(({ studyClass }) => studyClass);

const student = (home: number, gpa: number, major = nth(MAJORS, 0)): Background => ({
  home: nth(HOMES, home),
  major,
  gpa,
  experiences: { internship: [], competition: [], scientific: [] },
  interests: {},
});

const isRising = (values: number[]) => values.every((one, at) => one >= (values[at - 1] ?? one));

test("a better mark or tier never lowers a chance, and only who misses a list's mark is at a reach", () => {
  const marks = [60, 78, 82, 85, 88, 91, 100];
  const wrong = PROGRAMMES.filter((programme) => {
    const chances = HOMES.map((home) =>
      marks.map((gpa) => chanceOf(programme, { home, gpa, experiences: 5 })),
    );
    const contradicts = HOMES.some((home, row) => {
      const asked = listRequirement(programme, home);
      const meets = (gpa: number) => asked.kind === 'accepted' && gpa >= asked.score;
      return (
        asked.kind !== 'unlisted' &&
        marks.some((gpa, at) => meets(gpa) !== nth(nth(chances, row), at) >= 50)
      );
    });
    const byTier = marks.map((_, at) => chances.map((row) => nth(row, at)));
    return contradicts || ![...chances, ...byTier].every(isRising);
  });
  expect(wrong.map(({ id }) => id)).toEqual([]);
});

/** The last answer of a dialog in which these chips were tapped, and the chips that it offers. */
function tapped(background: Background, chips: Preferences[]) {
  const dialog = newDialog(1, background);
  let last = answer(dialog, '');
  for (const chip of chips) {
    dialog.preferences = { ...dialog.preferences, ...chip };
    last = answer(dialog, '');
  }
  const { preferencestep: step, solution } = last;
  const offered = step?.config.map(({ value }) => ({ [step.save_key]: String(value) })) ?? [];
  return { cards: solution.recommend_detail, offered };
}

/** Chips that lead to an answer with hardly a card. */
function deadEnds(background: Background, chips: Preferences[] = []): Preferences[][] {
  const { cards, offered } = tapped(background, chips);
  if (cards.length < 3) return [chips];
  return offered.flatMap((chip) => deadEnds(background, [...chips, chip]));
}

const BACKGROUNDS = [80, 86, 92].flatMap((gpa) => [1, 3].map((home) => [home, gpa] as const));

test.each(MAJORS)('$name leads to near subjects in all gears, by every chip', (major) => {
  for (const [home, gpa] of BACKGROUNDS) {
    const background = student(home, gpa, major);
    const { batch } = recommend(background, {}, []);
    expect(batch.filter(({ programme }) => !major.near.includes(programme.direction))).toEqual([]);
    expect(batch.map(({ programme }) => programme.direction)).toContain(major.near[0]);
    expect(new Set(batch.map(({ programme }) => programme.university)).size).toBe(6);

    const near = PROGRAMMES.filter(({ direction }) => major.near.includes(direction));
    const within = gearCounts(near.map((one) => rate(one, background)));
    expect(gearCounts(batch).map(Boolean)).toEqual(within.map(Boolean));
    expect(deadEnds(background)).toEqual([]);
  }
});

test('nobody is sent where there is no chance, or told to feel safe at the best universities', () => {
  const cards = (home: number, gpa: number) =>
    MAJORS.flatMap((major) => recommend(student(home, gpa, major), {}, []).batch);
  const hopeless = cards(1, 78).filter(({ chance }) => chance < 20);
  expect(hopeless.length).toBeLessThan(MAJORS.length / 5);
  const safe = cards(4, 95).filter(({ gear }) => gear === 3);
  expect(safe.length).toBeGreaterThan(MAJORS.length);
  const best = safe.filter(
    ({ programme: { university } }) => university.qs <= 20 || (university.usNews || 99) <= 20,
  );
  expect(best).toEqual([]);
});

test('a later answer keeps to what is in reach, and names only a remedy that helps', () => {
  const english = MAJORS.find(({ name }) => name === '英语');
  const inBritain = { ambition_areas: '7' };
  const { cards } = tapped(student(2, 83, english), [inBritain, { scheme_preference: '3' }]);
  expect(cards.filter(({ success_rate }) => success_rate < 25)).toEqual([]);

  const adviceFor = (gpa: number) => {
    const dialog = newDialog(1, student(1, gpa, english));
    dialog.preferences = inBritain;
    return answer(dialog, '').solution.recommend_reason;
  };
  expect(adviceFor(60)).toContain('先提高均分');
  expect(adviceFor(85)).toContain('放宽地区或方向');
});

test('the reason for a reach says what else counts where the student meets the mark', () => {
  const background = student(1, 90);
  const reaches = PROGRAMMES.map((one) => rate(one, background)).filter(({ gear }) => gear === 1);
  const met = reaches
    .map((one) => reasonText(one, background))
    .filter((text) => /高出|刚好达线/.test(text));
  expect(met.length).toBeGreaterThan(0);
  expect(met.filter((text) => !/；但(学校QS排名第|申请人数多)/.test(text))).toEqual([]);
});

test('what the student has saved before comes first, and is still asked for', () => {
  const interests = { ambition_areas: '7,9', ambition_direction: '201,202' };
  const major = MAJORS.find(({ name }) => name === '软件工程');
  const dialog = newDialog(1, { ...student(3, 86, major), interests });
  const { solution, preferencestep } = answer(dialog, '');
  const wished = dialog.shown.filter(({ programme }) =>
    [7, 9].includes(programme.university.region.id),
  );
  expect(wished.length).toBeGreaterThanOrEqual(4);
  expect(solution.think_process.join()).toContain('英国、澳大利亚、计算机方向、人工智能方向');
  expect(preferencestep?.save_key).toBe('ambition_areas');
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
  expect(answers.at(-1)?.solution.recommend_detail).toEqual([]);
});

test('the client has a long dialog, a full plan and an empty one', () => {
  const dialogs = clientDialogs({});
  expect(dialogs.map(({ plan }) => plan.length)).toEqual([6, 16, 0]);
  expect(dialogs[0]?.turns.filter(({ recommend_reason }) => recommend_reason)).toHaveLength(7);
});
