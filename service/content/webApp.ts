import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Serves an exported web app from `folder`. Every address that names no file is one of its screens. */
export const webApp = (folder: string) =>
  new Hono()
    .use(serveStatic({ root: folder, allowPercentInPath: true }))
    .get('/:folder{_expo|assets}/*', (context) => context.notFound())
    .get('*', serveStatic({ path: `${folder}/index.html` }));
