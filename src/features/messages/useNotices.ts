/*
 * Loads the notices of one category a page at a time and marks single ones as read. Every page
 * request takes a number from a shared counter, and an answer may end the loading state or raise a
 * toast only while its number is still the latest. The page being awaited drives both the
 * indicator and the flag for appending.
 */
import { useEffect, useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import { inThisSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useIndicator } from '#/ui/loading/useIndicator';
import { afterReading } from './readMarks';
import { type NoticeMsg, PLAIN_NOTICES } from './records';

const PAGE_SIZE = 10;

/** The notices of one category, kept only while their screen is open. */
export function useNotices(type: number) {
  /** The page that is on its way. */
  const [awaited, setAwaited] = useState<number | null>(null);
  // Raised by each request and once more on unmount, so an answer that comes after either finds
  // itself outdated.
  const turn = useRef(0);

  const getList = async (page: number) => {
    const mine = ++turn.current;
    setAwaited(page);
    const answer = await api.getMsgByType<ServerPage<NoticeMsg>>(type, PAGE_SIZE, page);
    // With pages 1 and 2 asked for in turn, the answer to 1 holds number 1 while the counter
    // stands at 2. It must not clear the wait for page 2.
    if (mine === turn.current) {
      setAwaited(null);
      if (answer.code !== 0) toast.text(answer.message || '请求失败');
    }
    // Outdated answers are returned to the list as well; only the toast and the loading state are
    // held back here.
    return answer;
  };
  const list = usePagedList<NoticeMsg>(type, getList, { quiet: true, onFail: 'goOn' });

  const isLoading = awaited !== null;
  useIndicator(isLoading, '加载中');
  useEffect(() => () => void turn.current++, []);

  const markRead = async ({ id_notice }: NoticeMsg) => {
    // Taken before the request is sent, not after its answer.
    const edit = inThisSession(list.edit);
    const { code } = await api.setMsgReaded(id_notice);
    if (code === 0) edit((rows) => rows.map((row) => afterReading(row, PLAIN_NOTICES, id_notice)));
  };

  // Page 1 fills the list from its start, so only a page from 2 on counts as appending.
  return { list, isAppending: isLoading && awaited > 1, markRead };
}
