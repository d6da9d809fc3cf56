import type { Topic } from '../data/topics.ts';
import { findCases } from '../find/findCases.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { findUniversities } from '../find/findUniversities.ts';

const FIND = { 1: findUniversities, 2: findProgrammes, 3: findCases };

export const topicCard = ({ id, title, type, reading, filter }: Topic) => ({
  id,
  title,
  reading,
  count: FIND[type](filter).length,
  topic_type: type,
});
