import { useRef } from 'react';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { Change } from '../page/rows';
import { isLiked, isPublic, isUnseen, type Numeric, type YasiAnswer } from '../records';

export type AnswerProps<Answer = YasiAnswer> = {
  data: Answer;
  /** Writes into the record that the host holds. */
  edit: (change: Change<YasiAnswer>) => void;
  playerLog: () => void;
};

/** The action sheet has left by then. */
const TOAST_DELAY = 600;

/** What a student does to an answer. Each action runs once at a time, and a press during it does nothing. */
export function useAnswerActions({ data, edit }: AnswerProps) {
  const running = useRef(new Set<string>()).current;
  const once =
    <Args extends unknown[]>(name: string, run: (...args: Args) => Promise<void>) =>
    async (...args: Args) => {
      if (running.has(name)) return;
      running.add(name);
      await run(...args);
      running.delete(name);
    };
  const answer_id = data.id;

  return {
    like: once('like', async (onAnswer: (succeeded: boolean) => void) => {
      const answer = await api.like<{ is_like: Numeric }>({ answer_id });
      if (answer.code !== 0) toast.text(answer.message);
      else if (answer.data) {
        const user_is_like = Number(answer.data.is_like) ? 1 : 0;
        // A reload may have brought this like already.
        edit((row) => ({
          user_is_like,
          like_count: Number(row.like_count ?? 0) + user_is_like - Number(isLiked(row)),
        }));
      }
      onAnswer(answer.code === 0);
    }),

    settingAudio: once('publication', async (onSwitched?: () => void) => {
      const overted = isPublic(data) ? 0 : 1;
      const { code, message } = await api.setOverted({ answer_id, overted });
      if (code !== 0) return toast.text(message);
      edit(() => ({ overted }));
      clock.after(TOAST_DELAY, () => toast.text('设置成功'));
      onSwitched?.();
    }),

    markSeen: once('seen', async (then: () => void) => {
      if (isUnseen(data)) {
        const { code } = await api.clickScore({ answer_id });
        if (code === 0) edit(() => ({ see_score_time: 1 }));
        void stores.userStore.getUnreadMessage();
      }
      then();
    }),
  };
}
