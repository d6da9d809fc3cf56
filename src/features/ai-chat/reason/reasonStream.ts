import { makeAutoObservable, runInAction } from 'mobx';
import { aiPickApi } from '#/api/catalogue';
import { DEVICE_INFO } from '#/core/settings/globals';
import { watchSession } from '#/core/state/inThisSession';
import { clock } from '#/core/time/clock';
import type { Id, RecommendDetail } from '../records';
import { MultiSocketManager, type SocketClose } from './MultiSocketManager';
import { LABELS } from './reasonLines';

const REDRAW_PAUSE = 10;
/** The server hangs up when the text is whole, with or without saying so. */
const NORMAL_ENDS = [1000, 1005];
/** No closing frame came, which iPhones call going away. */
const UNEXPLAINED_ENDS = [1001, 1006];
/** Closing marks and markup may follow; after a digit the stop may be that of a fraction or a numbered line. */
const SENTENCE_END = /(?:[。．？！?!]|[^\d.]\.)[\s"'”’」』〉》)）\]】*_#]*$/;
/** Without a piece. A lost connection may leave the socket open. */
const LONGEST_SILENCE = 120_000;

/** Androids turn a hang-up without a status into an error, whose reason names the code that they refuse. */
const isNormal = ({ code, reason }: SocketClose, hadError: boolean) =>
  hadError ? /\b1005\b/.test(reason ?? '') : NORMAL_ENDS.includes(Number(code));

/** However its label is written. */
function lastSection(text: string) {
  const plain = text.replace(/[\s*]/g, '').replaceAll(':', '：');
  return LABELS.findLast((label) => plain.includes(label));
}

/** The programmes whose text has ended before its last section, and where. If it does so again, there is no more. */
const endedEarly = new Set<string>();

/** Where the close doesn't tell, the text does. */
function isWhole(name: string, text: string, close: SocketClose, hadError: boolean) {
  if (isNormal(close, hadError)) return true;
  if (!UNEXPLAINED_ENDS.includes(Number(close.code)) || !SENTENCE_END.test(text)) return false;
  const section = lastSection(text);
  if (!section || section === LABELS.at(-1)) return true;
  const place = `${name}/${section}`;
  if (endedEarly.has(place)) return true;
  endedEarly.add(place);
  return false;
}

/** A text that may still be growing, or has ended before it was whole. For observers. */
export type Reason = { text: string; hasFailed?: boolean };

const sockets = new MultiSocketManager();
const running = new Map<string, { reason: Reason; isCurrent: () => boolean }>();

/** The reason for a programme as the server writes it: from the stream that runs already, or from a new one. */
export function reasonStream(dialog_id: Id, { major_id, message_id }: RecommendDetail): Reason {
  const name = `${dialog_id}/${major_id}`;
  const known = running.get(name);
  if (known?.isCurrent()) return known.reason;

  const isCurrent = watchSession();
  const reason: Reason = makeAutoObservable({ text: '', hasFailed: false });
  const stream = { reason, isCurrent };
  running.set(name, stream);

  let text = '';
  let isDue = false;
  const isRunning = () => running.get(name) === stream;
  let stopWaiting = () => {};
  const awaitPiece = () => {
    stopWaiting();
    stopWaiting = clock.after(LONGEST_SILENCE, () => {
      end(false);
      sockets.closeConnection(stream_key);
    });
  };
  const onFrame = (piece: string) => {
    if (!isRunning()) return;
    awaitPiece();
    text += piece;
    if (isDue) return;
    isDue = true;
    clock.after(REDRAW_PAUSE, () => {
      isDue = false;
      runInAction(() => {
        reason.text = isCurrent() ? text : '';
      });
    });
  };
  const end = (isWhole: boolean) => {
    stopWaiting();
    if (!isRunning()) return;
    running.delete(name);
    if (!isCurrent()) return;
    if (isWhole && text) {
      void aiPickApi.syncMajorRecommendReason({ major_id, message_id, recommend_reason: text });
    } else {
      runInAction(() => {
        reason.hasFailed = true;
      });
    }
  };

  const stream_key = `${DEVICE_INFO.deviceId}_${major_id}_${Math.floor(Math.random() * 100_000_000)}`;
  awaitPiece();
  aiPickApi
    .sendWebsocket({ message_id, major_id, stream_key, dialog_id })
    .then(async () => {
      if (!isCurrent()) return end(false);
      await sockets.createConnection(stream_key, onFrame, (close, hadError) =>
        end(isWhole(name, text, close, hadError)),
      );
      if (!isRunning()) sockets.closeConnection(stream_key);
    })
    .catch(() => end(false));
  return reason;
}
