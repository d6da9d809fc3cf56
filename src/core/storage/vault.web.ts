/** Browsers have no such store: whatever script reads one place reads all, so nothing is split off. */
export const vault = {
  isOpen: false,
  get: async (_key: string): Promise<string | null> => null,
  set: async (_key: string, _text: string) => {},
  remove: async (_key: string) => {},
};
