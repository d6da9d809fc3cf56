/*
 * Keeps an address book for each student and lets the app list, add, change and delete entries.
 * Adding and editing both end in `save`, which checks the whole entry before it touches the book,
 * so a refused request changes nothing. `addressLine` reads the same book for callers that need an
 * address as one line of text.
 */
import { PROVINCES, pathTo } from '../data/provinces.ts';
import { type Family, type Fields, forUser, Refusal } from '../family.ts';
import { isTestAccount } from '../students/testAccounts.ts';
import { perUser, type User } from '../students/users.ts';

type Address = { receiver_name: string; phone: string; city_id: number; address: string };

const MISSING = new Refusal('地址不存在');

const bookOf = perUser(({ info }) => {
  const entries = new Map<number, Address>();
  if (isTestAccount(info)) {
    entries.set(1, {
      receiver_name: info.nicker,
      phone: info.mobile,
      city_id: 440203,
      address: '南海大道3688号 学生公寓5栋302',
    });
    entries.set(2, {
      receiver_name: '林女士',
      phone: '139****0003',
      city_id: 320103,
      address: '汉口路22号 2单元601',
    });
  }
  // Ids start at 1, so a `defaultId` of 0 means that no address is the default.
  return { entries, lastId: entries.size, defaultId: entries.size > 0 ? 1 : 0 };
});

/** One of a student's addresses, as it is written on a parcel. */
export function addressLine(user: User, id: unknown) {
  const entry = bookOf(user).entries.get(Number(id));
  if (!entry) return undefined;
  const regions = pathTo(entry.city_id).map(({ name }) => name);
  return `${entry.receiver_name} ${regions.join('')}${entry.address}`;
}

function save(user: User, id: number, fields: Fields) {
  const book = bookOf(user);
  const typed = String(fields.phone ?? '');
  const entry = {
    receiver_name: String(fields.receiver_name ?? ''),
    // A number that comes back masked was left as it is.
    phone: typed.includes('*') ? (book.entries.get(id)?.phone ?? '') : typed,
    city_id: Number(fields.city_id),
    address: String(fields.address ?? ''),
  };
  // A missing city becomes NaN and fails like an empty text; `pathTo` then rejects numbers that
  // lead to no region. A masked phone under a new id finds no earlier entry, turns empty and is
  // refused too.
  if (!Object.values(entry).every(Boolean) || pathTo(entry.city_id).length === 0) {
    return new Refusal('请填写完整的收货信息');
  }
  book.entries.set(id, entry);
  // Editing address 1 while the last id is 2 leaves 2 in place. Deleting does not lower it either,
  // so an id is not given out twice.
  book.lastId = Math.max(book.lastId, id);
  // Saving the default address without the flag leaves the student with no default; saving another
  // one without it changes nothing.
  if (Number(fields.is_default) === 1) book.defaultId = id;
  else if (book.defaultId === id) book.defaultId = 0;
  return { address_id: id };
}

export const addresses: Family = {
  'v1/category/list': () => PROVINCES,

  'v1/shop/addresses'({ user }) {
    if (!user) return [];
    const { entries, defaultId } = bookOf(user);
    return [...entries].map(([id, entry]) => {
      const [province, city] = pathTo(entry.city_id);
      return {
        id,
        ...entry,
        is_default: Number(id === defaultId),
        province_name: province?.name,
        city_name: city?.name ?? null,
      };
    });
  },

  'v1/shop/addressadd': forUser(({ user, fields }) => save(user, bookOf(user).lastId + 1, fields)),

  'v1/shop/addressedit': forUser(({ user, fields }) =>
    bookOf(user).entries.has(Number(fields.id)) ? save(user, Number(fields.id), fields) : MISSING,
  ),

  'v1/shop/addressdel': forUser(({ user, fields }) =>
    bookOf(user).entries.delete(Number(fields.id)) ? {} : MISSING,
  ),
};
