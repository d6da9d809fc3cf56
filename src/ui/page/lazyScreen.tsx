import type { ComponentType } from 'react';
import { LoadingError } from '../loading/LoadingError';
import { LoadingPage } from '../loading/LoadingPage';
import { lazyPiece } from './lazyPiece';

/** A screen whose code is fetched when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazyPiece(load, {
    waiting: <LoadingPage />,
    missing: (again) => <LoadingError onRefresh={again} />,
  });
