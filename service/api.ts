import type { HttpBindings } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { families } from './families/index.ts';
import { type Call, type Fields, Refusal } from './family.ts';
import { fileRoutes } from './files.ts';
import { commonPages } from './pages/index.ts';
import { picture } from './picture.ts';
import { receive } from './receive.ts';
import { requestRoutes } from './requestLog.ts';
import { switchRoutes } from './switches.ts';

const NOTHING = { data: [], list: [], total: 0, current_page: 1, last_page: 1 };
const unanswered = new Set<string>();

/** An MD5, or the word that marks uploads. It can't be recomputed: unset fields are in it and not in the body. */
const isSigned = ({ sign }: Fields) => /^([0-9a-f]{32}|\w{4})$/.test(String(sign));

function dataFor(path: string, call: Call): unknown {
  if (!isSigned(call.fields)) return new Refusal('签名错误');
  const handler = families[path];
  if (handler) return handler(call);
  if (!unanswered.has(path)) console.log(`no answer yet: ${path}`);
  unanswered.add(path);
  return NOTHING;
}

function answer(path: string, call: Call) {
  const data = dataFor(path, call);
  return data instanceof Refusal ? { ...data } : { code: 0, message: '', data };
}

/** Drawn pictures lie in `pictures/` as SVG, whatever the app calls them. */
const svgPath = (path: string) => path.replace(/\.png$/, '.svg');

const CACHE_CONTROL = 'max-age=3600';

/** Plays the server, the record host and the content host. */
export const api = new Hono<{ Bindings: HttpBindings }>()
  // Browsers keep no preflight for longer than two hours.
  .use(cors({ maxAge: 7_200 }))
  .route('/__switches', switchRoutes)
  .route('/__requests', requestRoutes)
  .all('/generate_204', (context) => context.body(null, 204))
  .post(
    '/api/:project/envelope/',
    receive(() => ({})),
  )
  .post('*', receive(answer))
  .route('/files', fileRoutes)
  .route('/', commonPages)
  .get('/missing-picture.png', (context) => context.notFound())
  .get(
    '*',
    serveStatic({
      root: 'service/pictures',
      rewriteRequestPath: svgPath,
      onFound: (_, context) => context.header('Cache-Control', CACHE_CONTROL),
    }),
  )
  .get('/:path{.+\\.(?:png|jpe?g|gif|webp|svg)}', (context) => {
    const { search } = new URL(context.req.url);
    return context.body(picture(context.req.param('path'), search), 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': CACHE_CONTROL,
    });
  });
