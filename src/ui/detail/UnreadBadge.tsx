import { observer } from 'mobx-react-lite';
import { useUserStore } from '#/core/state/useStores';
import { CountBadge } from './CountBadge';

/** How many messages are new, for every icon that leads to them. Its parent is what it lies on. */
export const UnreadBadge = observer(function UnreadBadge({ top }: { top?: number }) {
  return <CountBadge count={useUserStore().new_badge} top={top} />;
});
