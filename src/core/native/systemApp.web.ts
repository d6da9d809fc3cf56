export const asksForNotifications = () => true;

/** A browser has no settings for the app, and its addresses go to the navigator. */
export const systemApp = {
  openSettings: () => Promise.reject(new Error('unavailable')),
  mayNotify: async () => false,
  onLink(_open: (address: string) => void) {},
};
