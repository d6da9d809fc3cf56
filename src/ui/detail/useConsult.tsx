import { useRef } from 'react';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { CallModal, type CallModalHandle } from '../contact/CallModal';
import type { AdviserRecord } from '../contact/contactRecords';
import { useLasting } from '../useLasting';
import { usePressGuard } from '../usePressGuard';
import type { PostRecord } from './PostRecord';

/** One of a page's ways into a consultation. */
export type ConsultEntry = {
  /** In the record of the tap. */
  name: string;
  /** Tells the server which button it was. */
  code: Id;
  /** The consultant's place on the page goes with the request. */
  withBooth?: boolean;
};

export type Consultant = AdviserRecord & {
  id?: Id | null;
  booth_record_id?: Id | null;
  exclusive_id?: Id | null;
};

type Options<Entry extends string> = {
  entries: Record<Entry, ConsultEntry>;
  page: number;
  postAnalyticsData: PostRecord;
  channel: string;
  /** What the page shows, such as "university", and its id. */
  scene?: string;
  sceneId?: Id;
  /** In place of every entry's own. */
  code?: Id;
  click?: number;
  /** Taps are dropped for so long after the last one that ran, or after the last one at all. */
  guard?: number;
  since?: 'run' | 'press';
};

/** `openClue('footer', adviser)` records the tap and brings the two together; `modal` stands on the page. */
export function useConsult<Entry extends string>({
  entries,
  page,
  postAnalyticsData,
  channel,
  scene = '',
  sceneId = '',
  code,
  click = ClickTypes.GotoClue,
  guard = 1000,
  since = 'run',
}: Options<Entry>) {
  const modal = useRef<CallModalHandle>(null);

  const open = (name: Entry, adviser?: Consultant | null) => {
    const entry = entries[name];
    const id = adviser?.id ?? '';
    const booth = entry.withBooth ? adviser : null;
    postAnalyticsData({ button_id: click, related_id: id, module_name: entry.name });
    void modal.current?.show(
      id,
      code || entry.code,
      channel,
      booth?.booth_record_id ?? '',
      booth?.exclusive_id ?? '',
      scene,
      sceneId,
      adviser ?? undefined,
    );
  };

  return {
    openClue: useLasting(usePressGuard(open, guard, since)),
    modal: <CallModal ref={modal} pageInfo={{ page }} />,
  };
}
