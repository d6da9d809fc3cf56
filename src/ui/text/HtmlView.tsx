import { lazyPiece } from '../page/lazyPiece';

/**
 * The server's HTML as native text and pictures. Its records of styles are compared by identity: keep them
 * outside the component. The parser is large and only some pages need it.
 */
export const HtmlView = lazyPiece(() => import('./HtmlContent').then((m) => m.HtmlContent));
