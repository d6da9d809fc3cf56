import type { BatchFollowCandidate } from './BatchFollowCandidate';

type Props = { candidates?: BatchFollowCandidate[]; userKey?: string; onClose: () => void };

/** Follows the programmes that were read, all at once. */
export function ScheduledBatchFollowModal(_props: Props) {
  return null;
}
