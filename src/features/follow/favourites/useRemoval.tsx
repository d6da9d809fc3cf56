/*
 * Asks before a favourite goes, sends the removal, and takes its row out of the paged list. With
 * `takeOut` on the shelf, the question, the request and the row are all handled here. Without it
 * the item goes to `unfollow`, and the row leaves when `followStatusChange` is heard. Both ways
 * end in `drop`, which edits the rows first and reloads them after.
 */
import { useEffect } from 'react';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { events } from '#/core/state/events';
import { inThisSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';
import type { CollectionType } from '#/ui/detail/CollectionType';
import { isSameItem } from '#/ui/detail/changeFollow';
import { useUnfollow } from '#/ui/detail/useUnfollow';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { useLasting } from '#/ui/useLasting';
import type { CollectItem } from './CollectItem';
import { removalQuestion } from './favouriteLinks';
import type { Shelf } from './shelves';

/**
 * Makes `type` a number, so that rows with '3' and 3 give the same item.
 */
const itemOf = ({ cid, type }: CollectItem) => ({
  id: cid,
  type: Number(type) as CollectionType,
});

/** Takes favourites off their shelf, after a question. Draw `alerts` in the screen. */
export function useRemoval({ takeOut }: Shelf, { edit, reload }: PagedRows<CollectItem>) {
  const question = useLayer<Question & { text: string }>();
  const { unfollow, alert } = useUnfollow();

  const drop = useLasting((item: { id: Id; type: Id }) => {
    // It is gone even if the reload fails.
    edit((rows) => rows.filter((row) => !isSameItem(itemOf(row), item)));
    void reload();
  });
  // This list's own removals come here too, like those on the pages that it opens.
  useEffect(() => {
    // A shelf with `takeOut` doesn't listen: unfollowing an item elsewhere leaves its row in the
    // group.
    if (takeOut) return;
    return events.on('followStatusChange', ({ isFollow, ...item }) =>
      isFollow ? void reload() : drop(item),
    );
  }, [takeOut, reload, drop]);

  const remove = (favourite: CollectItem) => {
    const item = itemOf(favourite);
    const ask = (onConfirm: () => void) =>
      question.open({ text: removalQuestion(favourite), onConfirm });
    const onAnswer = ({ code, message }: ApiResponse) =>
      code === 0 ? toast.text('操作成功！') : toast.error(message);
    if (!takeOut) return void unfollow(item, { ask, onAnswer });

    ask(async () => {
      // Wrapped before the request goes out, so that the handler is tied to the session that
      // asked. A failed answer only shows its message, and the row stays.
      const take = inThisSession((answer: ApiResponse) => {
        onAnswer(answer);
        if (answer.code === 0) drop(item);
      });
      take(await takeOut(favourite));
    });
  };

  const alerts = (
    <>
      <ModalAlert layer={question} content={question.value?.text} />
      {alert}
    </>
  );
  return { remove, alerts };
}
