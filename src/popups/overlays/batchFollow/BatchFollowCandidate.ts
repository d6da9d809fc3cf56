/** A programme that the student has read and may want to follow. */
export type BatchFollowCandidate = {
  id: string;
  type: number;
  /** University and programme, joined by "-". */
  name: string;
  icon?: string;
  qsRank?: number | string;
  viewedAt: number;
};
