import { reaction } from 'mobx';
import { useEffect, useEffectEvent } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { useAnswer } from '#/ui/page/useAnswer';
import type { DocInfo, DocSummary } from '../records';

/** A document and its relatives. It is asked for again whenever it may have become the student's. */
export function useDocument(id?: Id) {
  const onFail = toast.error;
  const detail = useAnswer(id, api.getDocDetail<DocInfo>, { spinsAgain: true, onFail });
  const others = useAnswer(id, api.getDocRecommendList<DocSummary[]>, { mayBeEmpty: true, onFail });
  const { data: doc, status, reload } = detail;

  const init = useEffectEvent(reload);
  useEffect(() => {
    const { userStore } = stores;
    return reaction(
      () => [userStore.info, userStore.integral],
      () => init(),
    );
  }, []);
  // A free document changes no balance.
  useEffect(
    () => events.on('exchangeDoc', (event) => String(event.id) === String(id) && init()),
    [id],
  );

  // A reload leaves an open viewer alone. It may belong to another document, on top of this one.
  const images = doc?.images;
  useEffect(() => {
    if (!stores.imageStore.isModalOpen) stores.imageStore.setUrlList(images ?? []);
  }, [images]);
  useEffect(() => stores.imageStore.clear, []);

  const refresh = () => void Promise.all([reload(), others.reload()]);
  return { doc, related: others.data ?? [], status, reload, refresh };
}
