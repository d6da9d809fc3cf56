/*
 * Checks the rules of the study form, the board form and the recommendation switch without a
 * screen or a network. Both forms are tested by folding a list of changes through their reducer
 * and comparing the fields to save or the first problem found. For the switch, the tests hold each
 * request open and answer it by hand, which lets them choose the order in which answers arrive.
 */
import { boardOf, NO_BOARD } from '#/account/user/board';
import { post } from '#/api/client/post';
import type { ApiResponse } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { type BoardChange, boardFields, boardProblem, changeBoard } from './board/boardForm';
import { RecommendationSettings } from './settings/RecommendationSettings';
import {
  changeStudy,
  EMPTY_STUDY,
  type StudyChange,
  studyFields,
  studyProblem,
} from './study/studyForm';

// Requests end here; the switch's tests give this mock its behaviour before each run.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/core/toast/toast', () => ({ toast: { error: jest.fn() } }));

const AREAS = [
  { id: 7, name: '英国' },
  { id: 11, name: '中国香港' },
];
/**
 * Lists are comma strings and ids are numbers, as the forms get them. Most cases state only how
 * their result differs from this.
 */
const STORED = {
  is_abroad: 0,
  college_id: 6,
  college_name: '南京大学',
  major_id: 101,
  major_name: '金融学',
  gpa: '86',
  intention_area: '7',
  id_clss: '101,102',
  other_forward_country: '',
};

describe('the study preferences', () => {
  const record = (fields: object = {}): StudyChange => ({
    kind: 'record',
    answer: { data: { ...STORED, ...fields }, other_country_conf: [{ id: 80, name: '荷兰' }] },
  });
  // An id of '' stands for a name that was typed instead of picked.
  const school = (id: number | ''): StudyChange => ({
    kind: 'pick',
    pick: { type: 1, item: { id, college_name: '另一所' } },
  });
  const type = (to: 0 | 1): StudyChange => ({ kind: 'type', type: to });
  const other: StudyChange = { kind: 'area', value: 0 };
  // Order matters: a change placed before the record tests an edit made while loading.
  const formAfter = (changes: StudyChange[]) => changes.reduce(changeStudy, EMPTY_STUDY);
  // What another school leaves behind: its own name and an emptied major.
  const picked = { college_name: '另一所', major_id: '', major_name: '' };

  // The last column lists differences from the stored record, so {} means it goes back unchanged.
  // In 'abroad and back', the school picked abroad must not replace the home school.
  test.each<[string, StudyChange[], object]>([
    ['"0" is a home university', [record({ is_abroad: '0' })], {}],
    ['abroad and back', [record(), type(1), school(1001), type(0)], {}],
    ['a pick before the record', [school(2), record()], { ...picked, college_id: '2' }],
    ['a GPA before the record', [{ kind: 'gpa', text: '90' }, record()], { gpa: '90' }],
    [
      'a typed school',
      [record(), type(1), school('')],
      { ...picked, is_abroad: 1, college_id: '' },
    ],
    [
      'other countries',
      [record({ other_forward_country: '80' })],
      { intention_area: '7,0', other_forward_country: '80' },
    ],
    ['其它 taken out', [record({ intention_area: '7,0', other_forward_country: '80' }), other], {}],
  ])('save %s', (_, changes, differences) => {
    // The study form sends ids as strings, although the record holds 6 and 101 as numbers.
    const stored = { ...STORED, college_id: '6', major_id: '101' };
    expect(studyFields(formAfter(changes), false)).toEqual({ ...stored, ...differences });
  });

  // The two messages belong to the check with its flag false and then true. With true, missing
  // areas are no problem, so those cases expect undefined.
  test.each<[StudyChange[], string | undefined, string | undefined]>([
    [[record({ college_id: '-1' })], '请输入学校名称', '请输入学校名称'],
    [[record(), school(2)], '请选择专业', '请选择专业'],
    [[record({ intention_area: null })], '请选择期望留学地区', undefined],
    [[record(), other], '请至少选择一个其它地区', undefined],
    [[record({ gpa: '0.00' })], '请输入百分制成绩', '请输入百分制成绩'],
    [[record({ gpa: '' }), type(1), school('')], undefined, undefined],
  ])('check %#', (changes, whole, background) => {
    const form = formAfter(changes);
    // Both modes run on the same form, so a case shows what the flag alone changes.
    expect([studyProblem(form, false), studyProblem(form, true)]).toEqual([whole, background]);
  });
});

describe('the board', () => {
  const record: BoardChange = { kind: 'record', board: boardOf(STORED) };
  const typed: BoardChange = { kind: 'schoolText', text: '南京' };
  const abroad: BoardChange = { kind: 'type', type: 1 };
  // Ticked out of order and with 99, which is no option, to show that both are put right.
  const areas: BoardChange = { kind: 'areas', ticks: '11,99,7', options: AREAS };
  const formAfter = (changes: BoardChange[]) =>
    changes.reduce(changeBoard, { board: NO_BOARD, own: {} }).board;

  // The same three changes appear with matches and without: a typed name abroad is refused in the
  // first case and accepted in the second.
  test.each<[string | undefined, BoardChange[], boolean]>([
    ['请选择本科院校学院!', [areas], false],
    ['请选择本科院校学院!', [record, typed], false],
    ['请选择学校或填写学校名称!', [record, abroad], false],
    ['请选择学校或填写学校名称!', [record, abroad, typed], true],
    [undefined, [record, abroad, typed], false],
    [
      '请选择至少一个意向地区',
      [{ kind: 'school', school: { id: 6, college_name: '南京大学' } }],
      true,
    ],
  ])('check %#: %s', (problem, changes, hasMatches) => {
    expect(boardProblem(formAfter(changes), hasMatches)).toBe(problem);
  });

  // Typing first ties the empty board's major to the typed name, hence `major_id` 0 and not the
  // record's 101. Fields outside that group, such as the GPA, still come from the record.
  test('a late record fills what is untouched, and all of it goes back', () => {
    expect(boardFields(formAfter([typed, record, areas]))).toEqual({
      ...STORED,
      college_id: -1,
      college_name: '南京',
      major_id: 0,
      major_name: '',
      intention_area: '7,11',
    });
  });
});

describe('the recommendation switch', () => {
  let calls: { fields: unknown; resolve: (answer: ApiResponse) => void }[];
  // A timer fires after the promise callbacks already queued, so the code under test has gone as
  // far as it can.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  // Waits before answering so that the request has been made, and afterwards so that its result
  // has been handled. `index` counts requests in the order they were sent.
  async function answer(index: number, code: number, data: unknown = {}) {
    await settle();
    calls[index]?.resolve({ code, message: '不行', data });
    await settle();
  }
  beforeEach(() => {
    calls = [];
    jest
      .mocked(post)
      .mockImplementation(
        (_, fields) => new Promise((resolve) => calls.push({ fields, resolve } as never)),
      );
  });

  // One call after two taps shows that the second waits. Once the first is accepted the status is
  // already 1, ahead of the server; the refusal returns it to 0, the last accepted value.
  test('two quick taps go out in turn, and a refusal brings back what the server has', async () => {
    const settings = new RecommendationSettings();
    void settings.toggleSwitch(0);
    void settings.toggleSwitch(1);
    await settle();
    expect(calls).toHaveLength(1);
    await answer(0, 0);
    expect(settings.status).toBe(1);
    await answer(1, 1);
    expect(calls.map(({ fields }) => fields)).toEqual([{ status: 0 }, { status: 1 }]);
    expect(settings.status).toBe(0);
    expect(toast.error).toHaveBeenCalledWith('不行');
  });

  // The read goes out first but is answered after the flip, so its '1' is outdated and the status
  // stays 0, while its areas are kept. The failed third request must not clear them or set
  // `hasFailed`.
  test('an older read leaves a flip alone, and a later failure the rows', async () => {
    const settings = new RecommendationSettings();
    void settings.onGetPreference();
    void settings.toggleSwitch(0);
    await answer(1, 0);
    await answer(0, 0, { status: '1', areas: AREAS });
    void settings.onGetPreference();
    await answer(2, 1);
    expect(settings).toMatchObject({ status: 0, hasFailed: false, saved: { areas: AREAS } });
  });
});
