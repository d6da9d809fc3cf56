import { Hono } from 'hono';
import { cors } from 'hono/cors';
import qs from 'qs';
import { families } from './families/index.ts';
import { type Answer, type Fields, Refusal } from './family.ts';
import { placeholderPicture } from './picture.ts';
import { switchRoutes, takeSwitch } from './switches.ts';

const PREFIX = '/index.php/api/';
const NOTHING = { data: [], list: [], total: 0, current_page: 1, last_page: 1 };

const readFields = (body: string): Fields =>
  qs.parse(body, { arrayLimit: 10_000, parameterLimit: 100_000 });

function answer(path: string, fields: Fields, headers: Headers): Answer {
  const handler = families[path];
  if (!handler) console.log(`no answer yet: ${path}`);
  const data = handler ? handler({ fields, headers }) : NOTHING;
  return data instanceof Refusal
    ? { code: data.code, message: data.message, data: {} }
    : { code: 0, message: '', data };
}

/** Plays the server and its content host. */
export const api = new Hono()
  .use(cors({ origin: (origin) => origin, maxAge: 600 }))
  .route('/__switches', switchRoutes)
  .all('/generate_204', (context) => context.body(null, 204))
  .post(`${PREFIX}*`, async (context) => {
    const path = context.req.path
      .slice(PREFIX.length)
      .replace(/\/{2,}/g, '/')
      .replace(/^\//, '');
    const fields = readFields(await context.req.text());
    const change = takeSwitch(path);
    if (change?.delay) await new Promise((resolve) => setTimeout(resolve, change.delay));
    if (change?.status) return context.body('', change.status as 500);
    return context.json(change?.answer ?? answer(path, fields, context.req.raw.headers));
  })
  .get('/missing-picture.png', (context) => context.notFound())
  .get('/:path{.+\\.(?:png|jpe?g|gif|webp|svg)}', (context) => {
    const { pathname, search } = new URL(context.req.url);
    return context.body(placeholderPicture(pathname, decodeURIComponent(search)), 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'max-age=3600',
    });
  });
