export type PlaceInList = {
  /** The list still shows what it was opened with. */
  isFirst?: boolean;
  index?: number;
};

/** Whether this row is the last that the page before had shown already: there the tenth, if not said otherwise. */
export const isLastSeen = ({ isFirst, index }: PlaceInList, last = 9) =>
  Boolean(isFirst) && index === last;
