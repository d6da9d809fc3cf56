// Serves the exported web app to the browser tests, beside the local service.
import { existsSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { webApp } from '../service/content/webApp.ts';
import { PORTS } from '../service/ports.ts';

const FOLDER = 'dist/web';

if (existsSync(`${FOLDER}/index.html`)) serve({ fetch: webApp(FOLDER).fetch, port: PORTS.app });
else {
  console.error('There is no exported app yet: npm run bundle:web');
  process.exitCode = 1;
}
