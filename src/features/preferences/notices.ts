import { events } from '#/core/state/events';
import { toast } from '#/core/toast/toast';

/** The case square and the list tab load their recommendations anew. */
export const announceChange = () => events.emit('eventEmitter', { type: 'squarerefresh' });

/** A save replaces what is stored, so it waits until that is known. */
export const sayNotLoaded = () => toast.info('偏好信息尚未加载，请稍后重试');
