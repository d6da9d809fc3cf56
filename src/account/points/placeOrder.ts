import { isUnanswered } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { crashReporter } from '#/core/crashes/crashReporter';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';

export type Exchange<Receipt> = {
  /** What is bought, in whatever number. */
  name: string;
  order: () => Promise<ApiResponse<Receipt>>;
  /** For what nobody can have twice: whether the student has it, or null without an answer. */
  isOwned?: () => Promise<boolean | null>;
};

/** "open": an earlier order may have gone through, and only the student can find out. */
type Outcome<Receipt> =
  'open' | { refusal: string } | { refusal?: undefined; receipt: Receipt | null };

const BUSY = { refusal: '上一笔兑换正在处理，请稍候' };
const UNSURE = { refusal: '暂时无法确认是否兑换成功，请稍后查看兑换记录' };

/** Students with an order on its way, which goes on when they leave its screen. */
const ordering = new Set<unknown>();
export const isOrdering = () => ordering.size > 0;

/** Notes for which a full device has no room. */
const unstored = new Set<string>();

/**
 * Orders what costs points. A server that took an order whose answer got lost would take it once more, so
 * until the outcome is known a note stays on the device. Answers null when nothing was ordered.
 * @param isSure orders although an earlier order is open
 * @param isHere whether the student still waits for it
 */
export async function placeOrder<Receipt>(
  { name, order, isOwned }: Exchange<Receipt>,
  isSure: boolean,
  isHere: () => boolean,
): Promise<Outcome<Receipt> | null> {
  const student = stores.userStore.info?.id_guest;
  const isSameStudent = watchSession();
  const note = `order ${student} ${name}`;
  const forget = () => {
    unstored.delete(note);
    void appStorage.removeItem(note).catch(crashReporter.captureException);
  };
  const succeed = (receipt: Receipt | null) => {
    // Whoever has signed out meanwhile isn't told, and would order once more.
    if (isSameStudent()) forget();
    return { receipt };
  };

  if (ordering.has(student)) return BUSY;
  ordering.add(student);
  try {
    const isOpen = unstored.has(note) || (await appStorage.getItem(note)).value !== null;
    if (isOpen && isOwned) {
      const isTheirs = await isOwned();
      if (isTheirs !== false) return isTheirs ? succeed(null) : UNSURE;
      if (!isHere()) return null;
    } else if (isOpen && !isSure) {
      return 'open';
    }

    if ((await appStorage.setItem(note, true)).status !== 200) unstored.add(note);
    // Otherwise the next student would pay.
    const answer = isSameStudent() ? await order() : null;
    if (answer?.code === 0) return succeed(answer.data);
    if (answer && isUnanswered(answer)) {
      return isSameStudent() && (await isOwned?.()) ? succeed(null) : UNSURE;
    }
    if (!isOpen) forget();
    return answer && { refusal: answer.message };
  } finally {
    ordering.delete(student);
  }
}
