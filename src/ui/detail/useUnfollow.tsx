import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { clock } from '#/core/time/clock';
import { FollowAlert, type FollowQuestion } from '../dialogs/FollowAlert';
import { useLayer } from '../layers/useLayer';
import { CollectionType } from './CollectionType';
import { changeFollow, type FollowOptions, isSameItem, tellRefusal } from './changeFollow';
import { followAlertKind } from './followRules';

type Item = { id: Id; type: CollectionType };

type Steps = Pick<FollowOptions, 'updateFeed'> & {
  /** The screen's own question, where no programmes go with the item. */
  ask?: (onConfirm: () => void) => void;
  /** Before the server is asked. */
  onConfirm?: () => void;
  onKeep?: () => void;
  /** Without it a refusal shows its message. */
  onAnswer?: (answer: ApiResponse) => void;
};

/** The question waits no longer than this for the number of programmes, which it shows when it comes. */
const SOON = 100;
/** The screen's own question can't show it, so whether there are any must be known. */
const KNOWN = 1000;

/** `count` programmes go with the item. Null: nobody knows how many. */
type Asked = { item: Item; count: number | null };

const NOTHING: Asked = { item: { id: '', type: CollectionType.案例 }, count: 0 };

async function countProgrammes({ id, type }: Item) {
  if (type !== CollectionType.海外院校) return 0;
  const { code, data } = await api.followCountMajorByUninv<{ count?: Id | null }>({ id });
  return code === 0 ? Number(data?.count ?? 0) : null;
}

/**
 * Gives up what a student follows or has collected, after a question that names what goes with it. Draw
 * `alert` in the screen. Whoever leaves that is asked no more.
 */
export function useUnfollow() {
  const question = useLayer<FollowQuestion>();
  const [asked, setAsked] = useState(NOTHING);
  const tapped = useRef<Item>(null);
  const leaving = useRef<Item[]>([]);

  const { close } = question;
  useFocusEffect(
    useCallback(
      () => () => {
        tapped.current = null;
        close();
      },
      [close],
    ),
  );

  const giveUp = async (item: Item, { onConfirm, updateFeed, onAnswer = tellRefusal }: Steps) => {
    leaving.current.push(item);
    onConfirm?.();
    const answer = await changeFollow(item, false, { updateFeed });
    leaving.current = leaving.current.filter((one) => one !== item);
    if (answer) onAnswer(answer);
  };

  const unfollow = async (item: Item, steps: Steps = {}) => {
    const isLeaving = leaving.current.some((one) => isSameItem(one, item));
    if (tapped.current || question.isOpen || isLeaving) return;
    tapped.current = item;
    const counting = countProgrammes(item);
    const count = await clock.within(steps.ask ? KNOWN : SOON, counting, null);
    if (tapped.current !== item) return;
    tapped.current = null;

    const onConfirm = () => void giveUp(item, steps);
    if (steps.ask && count === 0) return steps.ask(onConfirm);
    setAsked({ item, count });
    question.open({ onConfirm, onCancel: steps.onKeep });
    if (count !== null) return;
    const late = await counting;
    setAsked((now) => (now.item === item ? { item, count: late } : now));
  };

  const alert = (
    <FollowAlert
      layer={question}
      kind={followAlertKind(asked.item.type, asked.count)}
      univCount={asked.count}
    />
  );

  return { unfollow, alert };
}
