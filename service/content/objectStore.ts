import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { receive } from '../requests/receive.ts';
import { keepFile } from './files.ts';

export const UPLOAD_TOKEN = 'local-upload';

/** Plays the cloud store for recordings. Switches and the request log call it "objectstore". */
export const objectStore = new Hono().use(cors()).post(
  '*',
  receive((_, { fields: { file, token } }) => {
    if (token !== UPLOAD_TOKEN) return { error: 'bad token' };
    return file instanceof File ? { key: keepFile(file) } : { error: 'no file' };
  }, 'objectstore'),
);
