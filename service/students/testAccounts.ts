import type { UserInfo } from './users.ts';

type TestAccount = {
  what: string;
  password: string;
  /** Home university, major and average, as in a study preference. */
  studies: [string, string, string];
  /** Ids of followed programmes, and of favourite cases. */
  follows: number[];
  favourites: number[];
  info: Partial<UserInfo> & { mobile: string };
};

/** Accounts that are always there, with a past that new ones lack. */
export const TEST_ACCOUNTS: TestAccount[] = [
  {
    what: 'a student',
    password: 'student1',
    studies: ['南京大学', '金融学', '86.50'],
    follows: [22, 28, 131, 141, 169],
    favourites: [300, 296, 288, 281],
    info: {
      mobile: '13800000001',
      nicker: '小满',
      creat_at: '2026-03-02 19:20:11',
      degrees: '4',
      forward_degrees: '2',
      contribute: 260,
      level_id: 2,
      article_recommend_score: 4,
    },
  },
  {
    what: 'a client with a contract',
    password: 'client1',
    studies: ['深圳大学', '软件工程', '88.20'],
    follows: [37, 95, 121, 142, 336],
    favourites: [299],
    info: {
      mobile: '13800000002',
      nicker: '远行的鲸',
      creat_at: '2025-09-14 10:05:42',
      degrees: '4',
      forward_degrees: '2',
      isign: 1,
      is_clue: 1,
      sign_date: '2025-10-08',
      wechat: 1,
      birth: '2003-05-17',
      contribute: 60_000,
      level_id: 4,
      article_recommend_score: 5,
    },
  },
];

export const isTestAccount = ({ mobile }: UserInfo) =>
  TEST_ACCOUNTS.some(({ info }) => info.mobile === mobile);
