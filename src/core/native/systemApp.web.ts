export const asksForNotifications = () => true;

/** A browser has no settings and no notifications for the app, and its addresses go to the navigator. */
export const systemApp = {
  hasNotifications: false,
  openSettings: () => Promise.reject(new Error('unavailable')),
  mayNotify: async () => false,
  onLink(_open: (address: string) => void) {},
};
