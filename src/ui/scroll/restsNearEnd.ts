type Place = { offset: number; contentHeight: number; viewHeight: number };

/** Whether a list that fills its view has come to rest within `distance` of its end. */
export const restsNearEnd = ({ offset, contentHeight, viewHeight }: Place, distance: number) =>
  contentHeight >= viewHeight && offset + viewHeight + distance >= contentHeight;
