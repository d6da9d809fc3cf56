/*
 * Exports the follow feed as a lazily imported piece, with a loading view shown in the meantime.
 */
import { createElement } from 'react';
import { LoadingView } from '#/ui/loading/LoadingView';
import { lazyPiece } from '#/ui/page/lazyPiece';

export type { FollowHandle } from './feed/FollowProps';

export const Follow = lazyPiece(() => import('./feed/Follow').then((m) => m.Follow), {
  waiting: createElement(LoadingView, { loadingStatus: 'loading' }),
});
