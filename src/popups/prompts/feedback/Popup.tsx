/*
 * Waits until a student has stayed on a page for ten seconds, asks the server whether the question
 * is wanted, and shows the card at the next quiet moment. The choice is sent at once; some choices
 * also open the sheet for a comment, which goes to the same server record. Leaving the page ends
 * the stay and takes everything down, whatever step it has reached.
 */
import { useEffect, useRef, useState } from 'react';
import { ClickTypes, type usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { whenPopupsIdle } from '#/popups/whenPopupsIdle';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useModalLock } from '#/ui/layers/useModalLock';
import { CommentSheet } from './CommentSheet';
import { popupDatas } from './popupDatas';
import { QuestionCard } from './QuestionCard';

type Props = {
  type: keyof typeof popupDatas;
  postAnalyticsData: ReturnType<typeof usePostAnalysisData>['postAnalyticsData'];
  /** The page allows the question. */
  showPopup: boolean;
  /** The page is in front. */
  active?: boolean;
};

/** Status 0: ask. */
type Check = { status: number; id: number };

const STAY = 10_000;

/** Asks one question on a page on which a student has stayed for a while, if the server wants to know. */
export function Popup({ type, postAnalyticsData, showPopup, active = true }: Props) {
  const { survey, other } = popupDatas[type];
  const [shown, setShown] = useState<'card' | 'sheet' | null>(null);
  /** The server's record of this question, and what was answered. */
  const record = useRef({ id: 0, feedback: 0 });
  // Held for card and sheet alike, so other pop-ups wait until both are gone. Each lock gets a
  // number in its name.
  useModalLock('case-feedback-popup', shown !== null, { numbered: true });
  const hide = () => setShown(null);
  useCloseAll(hide);

  const isAllowed = active && showPopup;
  useEffect(() => {
    if (!isAllowed) return;
    let isSameStay = true;
    // Does nothing until there is something to wait for, so the cleanup can call it at any step.
    let stopWaiting = () => {};
    const cancelCheck = clock.after(STAY, async () => {
      const { code, data } = await api.offerFeedback<Check | null>({ type: survey });
      // Cancelling the timer can't recall a request already sent, so its answer is dropped here.
      // The status may come as 0 or '0'.
      if (!isSameStay || code !== 0 || !data || String(data.status) !== '0') return;
      stopWaiting = whenPopupsIdle(() => {
        record.current = { id: data.id, feedback: 0 };
        setShown('card');
      });
    });
    return () => {
      isSameStay = false;
      cancelCheck();
      stopWaiting();
      setShown(null);
    };
  }, [isAllowed, survey]);

  const selectOpinion = ({ id, text }: { id: number; text: string }) => {
    postAnalyticsData({
      button_id: ClickTypes.ChooseQueston,
      module_name: `问卷调查选择${text}`,
      related_id: id,
    });
    // Kept for `comment`, which sends the choice again along with the text.
    record.current.feedback = id;
    // `other` is one text, such as '1,2,3', and this looks for a part of it. That holds while ids
    // have one digit: a listed '12' would match 1 as well.
    if (other.includes(String(id))) setShown('sheet');
    else {
      toast.info('感谢您的反馈');
      hide();
    }
    void api.offerFeedback({ type: survey, feedback: id, id: record.current.id });
  };
  const dismiss = () => {
    postAnalyticsData({ button_id: ClickTypes.CloseQuestion, module_name: '关闭问卷弹窗' });
    hide();
  };

  /** Answers whether the server has it. */
  const comment = async (content: string) => {
    const { id, feedback } = record.current;
    const { code } = await api.offerFeedback({ type: survey, feedback, id, content });
    if (code === 0) postAnalyticsData({ module_name: '填写问卷建议' });
    return code === 0;
  };

  // The card stays mounted under the sheet. `dismiss` reports the closing, while `hide` ends it
  // without a report.
  return (
    <>
      {shown !== null && <QuestionCard type={type} onAnswer={selectOpinion} onClose={dismiss} />}
      <CommentSheet isOpen={shown === 'sheet'} onSend={comment} onDismiss={dismiss} onEnd={hide} />
    </>
  );
}
