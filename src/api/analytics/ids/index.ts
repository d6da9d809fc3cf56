import { appClickTypes, appPageNames } from './app';
import { commonClickTypes, commonEventTypes, commonPageNames } from './common';
import { h5ClickTypes, h5PageNames } from './h5';
import { miniProgramClickTypes, miniProgramPageNames } from './miniProgram';

/** Adds the way back, from an id to its name. */
function withReverseLookup<T extends Record<string, number>>(ids: T) {
  const names = Object.entries(ids).map(([name, id]) => [id, name]);
  return { ...ids, ...Object.fromEntries(names) } as T & { readonly [id: number]: string };
}

/** What happened. */
export const EventTypes = withReverseLookup(commonEventTypes);

/** Which element was tapped, or which action took place. */
export const ClickTypes = withReverseLookup({
  ...commonClickTypes,
  ...appClickTypes,
  ...h5ClickTypes,
  ...miniProgramClickTypes,
});

/** On which page it happened. */
export const PageNames = withReverseLookup({
  ...commonPageNames,
  ...appPageNames,
  ...h5PageNames,
  ...miniProgramPageNames,
});
