import { screens as home } from '#/features/home/screens';
import type { ScreenTable } from '#/navigation/screenProps';

/** Every built screen by its route. A route that is missing here shows a plain page with its name. */
export const screens: ScreenTable = {
  ...home,
};
