/*
 * Flattens a question into one record in which each of its three texts also has the address and
 * length of a sound.
 */
import { soundUrl } from './sounds.ts';
import type { Question } from './talks.ts';

/** At two words a second. */
const secondsFor = (text: string) => Math.ceil(text.split(' ').length / 2);

export function topicRecord({ id, talk, topic, essay6, essay7 }: Question) {
  // sound('topic', 2) for question 3 gives topic_audo, ending in topic-3-2s.wav, and
  // topic_audo_duration 2.
  const sound = (field: string, seconds: number) => ({
    [`${field}_audo`]: soundUrl(`${field}-${id}`, seconds),
    [`${field}_audo_duration`]: seconds,
  });
  return {
    id,
    talk_id: talk.id,
    talk_key: String(talk.talk_part),
    topic,
    essay6,
    essay7,
    ...sound('topic', topic.length > 30 ? 2 : 1),
    ...sound('essay6', secondsFor(essay6)),
    ...sound('essay7', secondsFor(essay7)),
  };
}
