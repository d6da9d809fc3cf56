import { serve } from '@hono/node-server';
import { WebSocketServer } from 'ws';
import { api } from './api.ts';
import { objectStore } from './content/objectStore.ts';
import { webApp } from './content/webApp.ts';
import { PORTS } from './hosts.ts';
import { outsidePages, ownPages } from './pages/index.ts';

/** `node service/main.ts [folder of an exported web app]` */
const [folder] = process.argv.slice(2);

const websocket = { server: new WebSocketServer({ noServer: true }) };
serve({ fetch: api.fetch, port: PORTS.api, websocket });
// Its paths differ from the server's, so both are answered by one.
serve({ fetch: api.fetch, port: PORTS.record });
serve({ fetch: ownPages.fetch, port: PORTS.pages });
serve({ fetch: outsidePages.fetch, port: PORTS.outside });
serve({ fetch: objectStore.fetch, port: PORTS.objectStore });
if (folder) serve({ fetch: webApp(folder).fetch, port: PORTS.app });
