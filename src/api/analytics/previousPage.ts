import type { PreviousPage } from './AnalyticsEvent';

let source = (): PreviousPage => ({ f_page: '', f_page_params: '' });

/** Every record says where the student came from. The navigation knows, and lies above this folder. */
export function setPreviousPageSource(next: () => PreviousPage): void {
  source = next;
}

export const getPreviousPage = () => source();
