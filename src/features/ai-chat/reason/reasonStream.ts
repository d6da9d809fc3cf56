import { observable, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { DEVICE_INFO } from '#/core/settings/globals';
import { watchSession } from '#/core/state/inThisSession';
import { clock } from '#/core/time/clock';
import type { Id, RecommendDetail } from '../records';
import { MultiSocketManager } from './MultiSocketManager';

const REDRAW_PAUSE = 10;

/** A text that may still be growing. For observers. */
export type Reason = { get(): string };

const sockets = new MultiSocketManager();
const running = new Map<string, { reason: Reason; isCurrent: () => boolean }>();

/** The reason for a programme as the server writes it: from the stream that runs already, or from a new one. */
export function reasonStream(dialog_id: Id, { major_id, message_id }: RecommendDetail): Reason {
  const name = `${dialog_id}/${major_id}`;
  const known = running.get(name);
  if (known?.isCurrent()) return known.reason;

  const isCurrent = watchSession();
  const shown = observable.box('');
  const stream = { reason: shown, isCurrent };
  running.set(name, stream);

  let text = '';
  let isDue = false;
  const onFrame = (piece: string) => {
    text += piece;
    if (isDue) return;
    isDue = true;
    clock.after(REDRAW_PAUSE, () => {
      isDue = false;
      runInAction(() => shown.set(isCurrent() ? text : ''));
    });
  };
  const end = () => {
    if (running.get(name) === stream) running.delete(name);
  };
  const handBack = () => {
    end();
    if (!text || !isCurrent()) return;
    void aiPickApi.syncMajorRecommendReason({ major_id, message_id, recommend_reason: text });
  };

  const stream_key = `${DEVICE_INFO.deviceId}_${major_id}_${Math.floor(Math.random() * 100_000_000)}`;
  aiPickApi
    .sendWebsocket({ message_id, major_id, stream_key, dialog_id })
    .then(async () => {
      if (isCurrent()) await sockets.createConnection(stream_key, onFrame, handBack);
      else end();
    })
    .catch(end);
  return shown;
}
