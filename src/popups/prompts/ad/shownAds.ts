import { appStorage } from '#/core/storage/appStorage';

const KEY = 'popupAdList';

async function read(): Promise<unknown[]> {
  const { value } = await appStorage.getItem(KEY);
  return Array.isArray(value) ? value : [];
}

/** The ads that were seen on this device, each by the key that `getPopupAdKey` gives it. */
export const shownAds = {
  has: async (key: string | number) => (await read()).map(String).includes(String(key)),

  async add(key: string | number) {
    if (!(await shownAds.has(key))) await appStorage.setItem(KEY, [...(await read()), key]);
  },

  async remove(id: number) {
    const others = (await read()).filter((key) => Number(key) !== id);
    await appStorage.setItem(KEY, others);
  },
};
