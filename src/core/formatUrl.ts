/** Typed-in addresses of videos and files, fit for a request. */
export const formatUrl = (url?: string | null): string =>
  (url ?? '').replace(/\s/g, '').replaceAll('http://', 'https://');
