import type { LinkingOptions } from '@react-navigation/native';

/** On phones the app's own router opens links; the navigator must not answer them a second time. */
export const browserLinking: LinkingOptions<object> | undefined = undefined;
