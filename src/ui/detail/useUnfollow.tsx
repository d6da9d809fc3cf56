import { useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { watchSession } from '#/core/state/inThisSession';
import { clock } from '#/core/time/clock';
import { FollowAlert, type FollowQuestion } from '../dialogs/FollowAlert';
import { useLayer } from '../layers/useLayer';
import { CollectionType } from './CollectionType';
import { changeFollow, type FollowOptions } from './changeFollow';
import { followAlertKind } from './followRules';

type Item = { id: Id; type: CollectionType };

type Steps = Pick<FollowOptions, 'updateFeed'> & {
  /** The screen's own question, where no programmes go with the item. */
  ask?: (onConfirm: () => void) => void;
  /** Before the server is asked. */
  onConfirm?: () => void;
  onKeep?: () => void;
  onAnswer?: (answer: ApiResponse) => void;
};

/**
 * When the question comes. A school takes its programmes with it: "counted" waits for their number, "soon"
 * gives it a moment and shows it when it arrives. Who confirms before that is asked again.
 */
type Moment = 'counted' | 'soon';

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
    const { code, data } = await api.followCountMajorByUninv<{ count?: Id | null }>({ id });
    if (code !== 0) return 0;
    const count = Number(data?.count ?? 0);
    // By now the question may be about something else.
    setItem((item) => (item.id === id ? { ...item, count } : item));
    return count;
  };

  const giveUp = async (item: Item, { onConfirm, updateFeed, onAnswer }: Steps) => {
    isBusy.current = true;
    onConfirm?.();
    const answer = await changeFollow(item, false, { updateFeed });
    isBusy.current = false;
    // Its programmes are gone as well.
    if (answer?.code === 0) setItem(NOTHING);
    if (answer) onAnswer?.(answer);
  };

  const unfollow = async (item: Item, steps: Steps = {}) => {
    if (isBusy.current || question.isOpen) return;
    isBusy.current = true;
    setItem((before) => {
      const isSame = before.id === item.id && before.type === item.type;
      // The last number serves where the new one doesn't come.
      return isSame && moment !== 'counted' ? before : { ...item, count: 0 };
    });
    const counting =
      item.type === CollectionType.海外院校 ? countProgrammes(item.id) : Promise.resolve(0);
    let isCounted = false;
    void counting.then(() => {
      isCounted = true;
    });
    const isSameStudent = watchSession();
    const programmes = await (moment === 'counted' ? counting : clock.sleep(SOON));
    isBusy.current = false;

    const onConfirm = () => void giveUp(item, steps);
    const confirmFirst = async () => {
      isBusy.current = true;
      const unasked = isCounted ? 0 : await counting;
      isBusy.current = false;
      if (!isSameStudent()) return;
      if (unasked) question.open({ onConfirm, onCancel: steps.onKeep });
      else onConfirm();
    };
    if (steps.ask && !programmes) steps.ask(onConfirm);
    else question.open({ onConfirm: () => void confirmFirst(), onCancel: steps.onKeep });
  };

  const alert = (
    <FollowAlert layer={question} kind={followAlertKind(type, count)} univCount={count} />
  );

  return { unfollow, alert };
}
