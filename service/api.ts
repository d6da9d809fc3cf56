import type { HttpBindings } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { reasonSocket } from './assistant/reasonSocket.ts';
import { articleFiles } from './content/articleFiles.ts';
import { documentFiles } from './content/documentFiles.ts';
import { fileRoutes } from './content/files.ts';
import { picture } from './content/picture.ts';
import { families } from './families/index.ts';
import { type Call, type Fields, Refusal, UNANSWERED } from './family.ts';
import { withStandIns } from './fields/standIns.ts';
import { soundRoutes } from './ielts/sounds.ts';
import { commonPages } from './pages/index.ts';
import { receive } from './requests/receive.ts';
import { requestRoutes } from './requests/requestLog.ts';
import { switchRoutes } from './requests/switches.ts';

const unanswered = new Set<string>();

/** An MD5, or the word that marks uploads. It can't be recomputed: unset fields are in it and not in the body. */
const isSigned = ({ sign }: Fields) => /^([0-9a-f]{32}|\w{4})$/.test(String(sign));

function dataFor(path: string, call: Call): unknown {
  if (!isSigned(call.fields)) return new Refusal('签名错误');
  const handler = families[path];
  if (handler) return handler({ ...call, fields: withStandIns(call.fields) });
  if (!unanswered.has(path)) console.log(`no answer: ${path}`);
  unanswered.add(path);
  return new Refusal('接口不存在', UNANSWERED);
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
  .get('/ws/common/:key/2/0', reasonSocket)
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
  .route('/ielts/voice', soundRoutes)
  .route('/', commonPages)
  .route('/', articleFiles)
  .route('/', documentFiles)
  .get(
    '/echarts.min.js',
    serveStatic({
      root: 'node_modules/echarts/dist',
      onFound: (_, context) => context.header('Cache-Control', CACHE_CONTROL),
    }),
  )
  .get('/uploads/school/harvard.png', (context) => context.redirect('/emblem/200x200/HU.png'))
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
