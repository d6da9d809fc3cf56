import { useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { clock } from '#/core/time/clock';
import { FollowAlert, type FollowQuestion } from '../dialogs/FollowAlert';
import { useLayer } from '../layers/useLayer';
import { CollectionType } from './CollectionType';
import { followAlertKind } from './followRules';

type Item = { id: Id; type: CollectionType };

type Steps = {
  /** Before the server is asked. */
  onConfirm?: () => void;
  onKeep?: () => void;
  onAnswer: (answer: ApiResponse) => void;
};

/**
 * When the question comes. A school takes its programmes with it: "counted" waits for their number, "soon"
 * gives it a moment and shows it when it arrives, "now" doesn't ask for it.
 */
type Moment = 'counted' | 'soon' | 'now';

const SOON = 100;
const NOTHING = { id: '', type: CollectionType.案例, count: 0 };

/**
 * Gives up what a student follows or has collected, after a question that names what goes with it. Draw
 * `alert` in the screen. Until one item is done with, others are not taken.
 */
export function useUnfollow(moment: Moment) {
  const question = useLayer<FollowQuestion>();
  const [{ type, count }, setItem] = useState<Item & { count: number }>(NOTHING);
  const isBusy = useRef(false);

  const countProgrammes = async (id: Id) => {
    const { code, data } = await api.followCountMajorByUninv<{ count?: number | null }>({ id });
    if (code !== 0) return;
    // By now the question may be about something else.
    setItem((item) => (item.id === id ? { ...item, count: data?.count ?? 0 } : item));
  };

  const giveUp = async ({ id, type }: Item, { onConfirm, onAnswer }: Steps) => {
    isBusy.current = true;
    onConfirm?.();
    const answer = await api.follow(id, type, 0);
    isBusy.current = false;
    // Its programmes are gone as well.
    if (answer.code === 0) setItem(NOTHING);
    onAnswer(answer);
  };

  const unfollow = async (item: Item, steps: Steps) => {
    if (isBusy.current || question.isOpen) return;
    isBusy.current = true;
    setItem((before) => {
      const isSame = before.id === item.id && before.type === item.type;
      // The last number serves where the new one doesn't come.
      return isSame && moment !== 'counted' ? before : { ...item, count: 0 };
    });
    const isCounted = item.type === CollectionType.海外院校 && moment !== 'now';
    const counting = isCounted ? countProgrammes(item.id) : null;
    if (moment === 'counted') await counting;
    if (moment === 'soon') await clock.sleep(SOON);
    isBusy.current = false;
    question.open({ onConfirm: () => giveUp(item, steps), onCancel: steps.onKeep });
  };

  const alert = (
    <FollowAlert layer={question} kind={followAlertKind(type, count)} univCount={count} />
  );

  return { unfollow, alert };
}
