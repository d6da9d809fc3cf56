import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useAppStore } from '#/core/state/useStores';
import { usePopupSchedulerStore } from './usePopupSchedulerStore';

/** Draws the pop-up whose turn it is. */
export const PopupHost = observer(function PopupHost() {
  const scheduler = usePopupSchedulerStore();
  const { adShow } = useAppStore();
  const request = scheduler.activePopup;
  const definition = request && scheduler.getDefinition(request.type);
  if (!request || !definition) return null;
  if (request.category !== 'system' && (scheduler.isBlocked || adShow)) return null;

  const { id, createdAt, payload } = request;
  const close = () => {
    // Ids come again: a view that is still on its way out must not end the next one.
    if (scheduler.activePopup === request) scheduler.close(id);
  };
  return (
    <Fragment key={`${id} ${createdAt}`}>{definition.render({ request, payload, close })}</Fragment>
  );
});
