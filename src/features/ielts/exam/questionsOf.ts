/*
 * Flattens an exam's topics into one list, tagging each with its part and talk id; a missing part
 * or topic list adds nothing.
 */
import type { MockExam, YasiTopic } from '../records';

export const PARTS = [1, 2, 3] as const;

export type MockQuestion = YasiTopic & { part: (typeof PARTS)[number] };

/** In the order in which they are asked. */
export const questionsOf = ({ topics_and_answer }: MockExam): MockQuestion[] =>
  PARTS.flatMap((part) =>
    (topics_and_answer?.[`part${part}`] ?? []).flatMap(({ id, topics }) =>
      (topics ?? []).map((topic) => ({ ...topic, talk_id: id, part })),
    ),
  );
