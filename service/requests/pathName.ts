/**
 * What a path is called here: "v1/user/birth" for "/index.php/api/v1//user/birth". Some of the app's paths
 * begin with a slash or double one.
 */
export const pathName = (path: string) =>
  path
    .replace(/^\/index\.php\/api\//, '')
    .split('/')
    .filter(Boolean)
    .join('/');
