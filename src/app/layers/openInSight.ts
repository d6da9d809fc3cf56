/** On phones a consultant's link opens WeChat by itself, from a page that nobody sees. */
export const openInSight = (_url: string): boolean => false;
