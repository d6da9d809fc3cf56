import type { Family } from '../family.ts';
import { app } from './app.ts';

/** Every API path that has an answer. A family of paths is a file of its own here. */
export const families: Family = { ...app };
