import { extname } from 'node:path';
import { Hono } from 'hono';

const files: File[] = [];

/** Keeps an upload for as long as the service runs. Answers its path on the content host. */
export const keepFile = (file: File) => `files/${files.push(file) - 1}${extname(file.name)}`;

export const fileRoutes = new Hono().get('/:name', async (context, next) => {
  const file = files[Number.parseInt(context.req.param('name'), 10)];
  if (!file) return next();
  return context.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type });
});
