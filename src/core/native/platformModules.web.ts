declare global {
  /** A page that embeds the app, or a browser test, may bring modules as a phone does. */
  var nativeModules: Record<string, object> | undefined;
}

export const platformModule = (name: string): object | undefined =>
  globalThis.nativeModules?.[name];
