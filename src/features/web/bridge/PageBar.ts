import type { PageToAppMessage } from './PageToAppMessage';

/** What stands over a web page: a bar of the app, unless the page draws its own. */
export type PageBar = {
  isShown: boolean;
  title: string;
  withShare: boolean;
  /** Light letters, for a dark bar. */
  isLight: boolean;
  barColor: string;
  /** Whether the back key and the swipe lead back. */
  gesture: boolean;
};

export const START_BAR: PageBar = {
  isShown: true,
  title: '',
  withShare: false,
  isLight: false,
  barColor: '#FFF',
  gesture: true,
};

/** The bar as a page wants it. What it leaves out is as at the start, not as before. */
export function changeNavBar(bar: PageBar, wanted: PageToAppMessage): PageBar {
  const gesture = wanted.gesture ?? bar.gesture;
  if (wanted.navBar === 'custom') return bar;
  if (wanted.navBar === 'none') return { ...bar, isShown: false, gesture };
  return {
    isShown: true,
    title: wanted.title ?? START_BAR.title,
    withShare: wanted.withShare ?? START_BAR.withShare,
    isLight: wanted.textColor === 'light',
    barColor: wanted.barColor ?? START_BAR.barColor,
    gesture,
  };
}
