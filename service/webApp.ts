import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { Hono } from 'hono';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves an exported web app from `folder`. Every address that names no file is one of its screens. */
export const webApp = (folder: string) =>
  new Hono().get('*', async (context) => {
    const path = normalize(decodeURIComponent(context.req.path));
    const type = TYPES[extname(path)];
    try {
      const file = await readFile(join(folder, type ? path : 'index.html'));
      return context.body(file, 200, { 'Content-Type': type ?? 'text/html; charset=utf-8' });
    } catch {
      return context.notFound();
    }
  });
