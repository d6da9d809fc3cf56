import { type Family, forUser } from '../family.ts';
import { TEST_ACCOUNTS } from '../testAccounts.ts';
import { perUser } from '../users.ts';

type Group = {
  id: number;
  remark_name: string;
  remark_subcribe: string;
  is_default: 0 | 1;
  list: { id: number }[];
};

const groupsOf = perUser(({ info }): Group[] => {
  const account = TEST_ACCOUNTS.find(({ info: { mobile } }) => mobile === info.mobile);
  const list = (account?.favourites ?? []).map((id) => ({ id }));
  return [{ id: 1, remark_name: '默认收藏夹', remark_subcribe: '', is_default: 1, list }];
});

export const favourites: Family = {
  'v2/collect/getremarklist': forUser(({ user }) => ({
    list: groupsOf(user).map((group) => ({ ...group, info_count: group.list.length })),
  })),

  /** Shipping addresses: nobody has any yet. */
  'v1/shop/addresses': () => [],
};
