/*
 * Opens the practice screen for a talk, at question 1 unless the caller names another; numbers
 * begin at 1.
 */
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { YasiTalk } from '../records';

export const openTalk = (
  { id, topic_count, talk_name }: Pick<YasiTalk, 'id' | 'topic_count' | 'talk_name'>,
  topic_no = 1,
) => newRouteTo(addressTo('yasidetail', { id, topic_count, barTitle: talk_name, topic_no }));
