import { SNAPPING, STOP_HERE } from './snapping';

/** A page that a finger can't turn must still let it scroll what lies around the pager. */
const LOCKED = { overflowX: 'hidden', touchAction: 'pan-y' };

export const paging = (swipe: boolean) => ({
  scroller: { style: swipe ? SNAPPING : { ...SNAPPING, ...LOCKED } },
  page: STOP_HERE,
});
