import { basename, extname } from 'node:path';
import { Hono } from 'hono';
import { sendBytes } from './sendBytes.ts';

const files: File[] = [];

/** Keeps an upload for as long as the service runs. Answers its path on the content host. */
export const keepFile = (file: File) => `files/${files.push(file) - 1}${extname(file.name)}`;

/** The upload at an address, or under its bare name. */
export const keptFile = (address: string) => files[Number.parseInt(basename(address), 10)];

export const fileRoutes = new Hono().get('/:name', async (context, next) => {
  const file = keptFile(context.req.param('name'));
  if (!file) return next();
  return sendBytes(context, new Uint8Array(await file.arrayBuffer()), file.type);
});
