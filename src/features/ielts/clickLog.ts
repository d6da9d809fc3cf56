import { api } from '#/api/catalogue';
import type { Numeric, YasiAnswer } from './records';

type Ids = {
  [Name in 'talk_id' | 'topic_id' | 'answer_id' | 'guest_id' | 'mock_exam_id']?: Numeric;
};

/** "buttom" and "palyaudio" are the server's spelling. */
type YasiClickLog = Ids & { page: string; type: 'view' | 'click'; buttom: string };

const send = (log: YasiClickLog) => void api.clickLog(log);

export const logView = (page: string, ids?: Ids) =>
  send({ page, type: 'view', buttom: '', ...ids });

export const logClick = (page: string, buttom: string, ids?: Ids) =>
  send({ page, type: 'click', buttom, ...ids });

/** Counts for the practice screen, wherever it was played. Questions and model answers have no `answer`. */
export const logPlayback = ({ talk_id, topic_id }: Ids, answer?: YasiAnswer) =>
  logClick('topic_detail', 'palyaudio', {
    talk_id,
    topic_id,
    guest_id: answer?.guest_id ?? '',
    answer_id: answer?.id ?? '',
  });
