import { useEffect, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { isConsultedOnDuty } from '#/ui/detail/isConsultedOnDuty';
import type { UnivBaseInfo } from './UnivBaseInfo';

const WAITS = 5000;
export const BUBBLE_FADE = { delay: 50, duration: 100 };
const STAYS = 10_000;

/** The year of the ranking that the bubble speaks of; nothing where there is no bubble. */
function bubbleYear({ imageurl, univ_name, shotcut, booth_adviser }: UnivBaseInfo) {
  const adviser = booth_adviser?.[0];
  const isOffered =
    (stores.appStore.abtest.univ_lib_detail ?? 'a') !== 'a' &&
    adviser &&
    !isConsultedOnDuty(adviser);
  return imageurl && univ_name && isOffered ? shotcut?.[0]?.year : null;
}

/** The bubble's text for as long as it shows. It begins anew with every further page of cases. */
export function useRankBubble(id: Id, baseInfo: UnivBaseInfo, caseCount: number) {
  const [text, setText] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: more cases bring it back
  useEffect(() => {
    const year = bubbleYear(baseInfo);
    if (!year) return;
    let isCurrent = true;
    let cancel = () => {};
    void api
      .getRankLibInfoUnivBubble<{ message?: string | null }>({ year, schoolid: id })
      .then(({ code, data }) => {
        const message = code === 0 && data?.message;
        if (!isCurrent || !message) return;
        cancel = clock.after(WAITS, () => {
          setText(message);
          cancel = clock.after(BUBBLE_FADE.delay + BUBBLE_FADE.duration + STAYS, () => setText(''));
        });
      });
    return () => {
      isCurrent = false;
      cancel();
      setText('');
    };
  }, [id, baseInfo, caseCount]);

  return text;
}
