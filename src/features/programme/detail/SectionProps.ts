import type { PostRecord } from '#/ui/detail/PostRecord';
import type { Consultant } from '#/ui/detail/useConsult';
import type { MajorInfo } from '../records';
import type { CONSULT_ENTRIES } from './consultEntries';

/** What a programme's page gives each of its sections. */
export type SectionProps = {
  id: string;
  info: MajorInfo;
  postAnalyticsData: PostRecord;
  openClue: (entry: keyof typeof CONSULT_ENTRIES, adviser?: Consultant | null) => void;
};
