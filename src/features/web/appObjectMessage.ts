/** Phones hand the app's object to a page by script, before the page's own ones run. */
export const appObjectMessage = (_isOwn: boolean): string | undefined => undefined;
