/*
 * Tests the form's logic without a view: `checkQuery` on finished and unfinished forms, `loadForm`
 * on addresses and profiles, and `queryIn` on what an address carries. Only the API and the
 * category tree are mocked, so the rules for schools and the building of addresses run for real.
 */
import { api } from '#/api/catalogue';
import { buildListResultUrl, type ListQuery } from '#/navigation/listResult';
import { routeParams } from '#/navigation/routeParams';
import { queryIn } from '../listQuery';
import { checkQuery } from './checkQuery';
import { loadForm } from './loadForm';

jest.mock('#/api/catalogue', () => ({
  api: { getPreference: jest.fn(), getSearchCount: jest.fn() },
}));
jest.mock('#/api/appConfig', () => ({
  appConfig: {
    categoryClass: async () => ({
      code: 0,
      data: [
        {
          id: 1,
          children: [
            { id: 101, name: '金融' },
            { id: 106, name: '经济' },
          ],
        },
      ],
    }),
  },
}));

const FINANCE = { id: 101, name: '金融', parentId: 1 };
const ECONOMICS = { id: 106, name: '经济', parentId: 1 };
const PEKING = { id: 2, college_name: '北京大学' };
const POSTS = { id: 26, college_name: '北京邮电大学' };
const FORM: ListQuery = { score: '85', college_id: 2, college_name: '北京大学', target: [FINANCE] };
/**
 * A name as typed by hand, which has no id yet.
 */
const typed = (college_name: string) => ({ college_name, college_id: '' });
const ok = (data: unknown) => ({ code: 0, message: '', data });

// Each row changes `FORM`, then gives the suggestions, the text they answer, and the outcome: a
// string is the problem, a number the college's id. Suggestions for another text don't count, so
// 清华 isn't resolved by those for 邮电. A score of 10 still counts as points, while 10.5 passes.
test.each<[Partial<ListQuery>, (typeof PEKING)[], string, string | number]>([
  [{ target: [], ...typed(''), score: '' }, [], '', '请选择目标方向'],
  [{ ...typed(''), score: '' }, [PEKING], '北京大学', '请输入本科院校'],
  [{ college_id: '-1', score: '' }, [PEKING, POSTS], '北京大学', '暂未提供该校服务，敬请期待！'],
  [{ college_id: '-1' }, [PEKING], '北京大学', 2],
  [typed('火星'), [], '火星', '请选择本科院校'],
  [typed('北京大学'), [PEKING, POSTS], '北京大学', '请选择本科院校'],
  [typed('清华'), [POSTS], '邮电', '请选择本科院校'],
  [typed('邮电'), [POSTS], '邮电', 26],
  [{}, [POSTS], '邮电', 2],
  [{ score: '' }, [], '', '请输入GPA分数'],
  [{ score: '10' }, [], '', '请输入百分制成绩'],
  [{ score: '10.5' }, [PEKING, POSTS], '北京大学', 2],
  [{ score: '8a' }, [], '', 2],
])('%j with %j for "%s"', (change, schools, answeredText, outcome) => {
  const { query, problem } = checkQuery({ ...FORM, ...change }, { schools, answeredText });
  expect(problem ?? query?.college_id).toBe(outcome);
});

/**
 * The null entry must drop out of the directions, and '0' must be read as not abroad although it
 * is a non-empty string.
 */
const PROFILE = {
  preference: [{ id_clss: 106 }, { id_clss: null }],
  college_id: 2,
  college_name: '北京大学',
  is_abroad: '0',
  gpa: '85',
};
/**
 * The profile's college id comes out as text, where `FORM` has a number.
 */
const FILLED = { ...FORM, college_id: '2', target: [ECONOMICS] };

// Ids in the address keep the profile out. They come back in the order of the tree, 101 before
// 106, and the unknown 9 is dropped. A score alone still asks for the profile, and stays when
// there is none.
test.each([
  [{}, PROFILE, FILLED],
  [{}, { ...PROFILE, is_abroad: 1, gpa: '0.00' }, { ...FILLED, college_id: '-1', score: '' }],
  [{ ids: '106,101,9' }, PROFILE, { ...typed(''), score: '', target: [FINANCE, ECONOMICS] }],
  [{ score: 90 }, null, { ...typed(''), score: '90', target: [] }],
])('%j and the profile %j fill the form', async (params, profile, values) => {
  jest.mocked(api.getPreference).mockResolvedValue(ok(profile));
  jest.mocked(api.getSearchCount).mockResolvedValue(ok(null));
  expect(await loadForm(params)).toEqual({ values, counts: {} });
});

// Unescaped, the & would end the name early and the rest would be read as another parameter.
test('a name with the signs of an address reaches the result whole', () => {
  const query = { ...FILLED, college_name: 'A&B?=学院' };
  expect(queryIn(routeParams(buildListResultUrl(query)) ?? {})).toEqual(query);
});

// In turn: nothing at all, broken JSON, no array, no directions, and an entry that is no record.
test.each([undefined, '{', '{}', '[]', '[null]'])('the target %s is no query', (target) => {
  expect(queryIn({ target })).toBeUndefined();
});
