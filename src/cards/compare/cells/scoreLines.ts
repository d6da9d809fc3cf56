import { isSet } from '#/core/values/isSet';
import type { LanguageRequirement, Scores } from '../records';

const line = (name: string, score: Scores['total']) => `${name} ${isSet(score) ? score : '/'}`;

/** American programmes name a total and one least score for all parts. */
export const americanLines = ({ total, min }: LanguageRequirement) =>
  isSet(total) || isSet(min) ? [line('总分', total), line('小分', min)] : ['/'];

export const scoreLines = ({ total, Listening, reading, speaking, writing }: Scores) => [
  line('总分', total),
  line('听力', Listening),
  line('阅读', reading),
  line('口语', speaking),
  line('写作', writing),
];
