import { TOPICS } from '../data/topics.ts';
import type { Fields } from '../family.ts';

/** What a filter leaves of the topic that it names; without one, of everything. */
export function inTopic<Row>(find: (fields: Fields) => Row[], fields: Fields): Row[] {
  const topic = TOPICS.find(({ id }) => id === Number(fields.topic_id));
  if (!topic) return find(fields);
  const chosen = new Set(find(topic.filter));
  return find(fields).filter((row) => chosen.has(row));
}
