import type { Id } from '#/api/catalogue/Id';
import type { PlaceInList } from '#/cards/isLastSeen';

export type ResultRowProps<Row> = PlaceInList & {
  data: Row;
  /** Stands out in the row. */
  keyword?: string;
  onPress: (id: Id) => void;
  /** For lists that work out where a row stands. */
  height?: number;
};
