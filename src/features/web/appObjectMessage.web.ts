import { injectedAppObject } from './bridge/appObject';

/** A frame's page can't be given scripts, so the object is the first thing that it is told. */
export const appObjectMessage = (isOwn: boolean): string | undefined => injectedAppObject(isOwn);
