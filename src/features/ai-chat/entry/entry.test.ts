/*
 * Tests the background form and the dialog list against a scripted server, which answers or
 * refuses a request when the test says so. That control over timing is the point: a test can look
 * at the state while a request is pending, answer requests out of order, and count how many were
 * sent. Calls marked with void are left running on purpose, since awaiting them before the server
 * answers would hang the test.
 */
import { scriptedServer } from '../scriptedServer';
import { BackgroundForm } from './BackgroundForm';
import { DialogList } from './DialogList';

// With post replaced by a bare mock, no request leaves the test.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const NANJING = { id: 6, college_name: '南京大学' };
/**
 * Has a major_class_id, which the first test blanks to get the message for a major that is not
 * offered.
 */
const FINANCE = { major_id: 101, major_name: '金融学', major_class_id: 1 };

let server: ReturnType<typeof scriptedServer>;
let form: BackgroundForm;

// A new server and form for each test, so that counts of sent requests start from zero and no
// picked school carries over.
beforeEach(() => {
  jest.useFakeTimers();
  server = scriptedServer();
  form = new BackgroundForm();
});

// Each step builds on the state left by the ones before, so their order matters. Picking the
// school again drops the major, which is why the message returns to choosing one.
test('the checks come in their order, and an edited name is no longer picked', async () => {
  const steps: [() => unknown, string][] = [
    [() => {}, '请输入本科学校'],
    [() => form.type('schoolName', '南京'), '请选择本科学校'],
    [() => void form.pickSchool(NANJING), '请从下拉列表中选择本科专业'],
    [() => form.pickMajor({ ...FINANCE, major_class_id: '' }), '暂未提供该专业服务，敬请期待！'],
    [() => server.refuse('checkcollegeranklib'), '服务繁忙'],
    [() => void form.pickSchool(NANJING), '请从下拉列表中选择本科专业'],
    [() => void form.pickMajor(FINANCE), '服务繁忙'],
    [() => server.answer('checkcollegeranklib'), '暂未提供该专业服务，敬请期待！'],
    [() => server.answer('checkmajorclassconfiged'), '请输入GPA分数'],
    [() => form.type('gpa', '10'), '请输入百分制成绩'],
    [() => form.type('gpa', '150'), ''],
    [() => form.type('majorName', '金融'), '请从下拉列表中选择本科专业'],
    [() => form.type('schoolName', '南京大学金陵学院'), '请选择本科学校'],
  ];
  // Awaiting lets a server answer take effect before the problem is read. Steps written with void
  // return undefined, so a request that is still pending does not hold up the loop.
  for (const [act, problem] of steps) {
    await act();
    expect(form.problem).toBe(problem);
  }
});

// The -1 answers the newer request first, the one for NANJING. The empty list that follows belongs
// to the earlier school and must not replace FINANCE, nor may the refusal of that school's check
// set an error.
test('late answers about an earlier school are dropped', async () => {
  void form.pickSchool({ id: 1, college_name: '清华大学' });
  void form.pickSchool(NANJING);
  await server.answer('collegesMajors', [FINANCE], -1);
  await server.answer('collegesMajors', []);
  await server.refuse('checkcollegeranklib');
  expect([form.majors, form.univError]).toEqual([[FINANCE], '']);
});

test('submitting waits for the checks, and repeats those that failed', async () => {
  const checks = ['checkcollegeranklib', 'checkmajorclassconfiged'] as const;
  const [school, major] = checks;
  // Starts a check without waiting for it. The returned mock shows when the check ended and with
  // which message, where an empty one means that nothing is wrong.
  const submit = () => {
    const told = jest.fn();
    void form.check().then(told);
    return told;
  };
  void form.pickSchool(NANJING);
  void form.pickMajor(FINANCE);
  form.type('gpa', '85');

  const first = submit();
  await server.answer(school);
  expect(first).not.toHaveBeenCalled();
  await server.refuse(major);
  expect(first).toHaveBeenCalledWith('服务繁忙');

  // The refusal here hits a request that the pick of major 102 has overtaken, so this submit goes
  // on waiting for the newer answer. The school check succeeded and is sent once. The major check
  // is sent three times: by the first pick, by this submit after the failure, and by the second
  // pick.
  const second = submit();
  void form.pickMajor({ ...FINANCE, major_id: 102 });
  await server.refuse(major);
  expect(second).not.toHaveBeenCalled();
  await server.answer(major);
  expect(second).toHaveBeenCalledWith('');
  expect(checks.map((name) => server.sent(name).length)).toEqual([1, 3]);
});

// The two requests are the one from picking the school and the repeat after its refusal. Opening
// the list without a school, or once the majors have arrived, sends nothing.
test('a failed list of majors is asked for again when the student wants to pick one', async () => {
  void form.openMajors();
  void form.pickSchool(NANJING);
  await server.refuse('collegesMajors');
  void form.openMajors();
  await server.answer('collegesMajors', [FINANCE]);
  void form.openMajors();
  expect([form.majors, server.sent('collegesMajors').length]).toEqual([[FINANCE], 2]);
});

// The profile's school arrives after the typing and fills the name only if it is still empty.
test.each([
  ['', '南京大学'],
  ['复旦', '复旦'],
])('with "%s" typed the profile leaves %s', async (typed, name) => {
  void form.prefill();
  form.type('schoolName', typed);
  await server.answer('gpacheck', { buniv_id: 6, buniv_name: '南京大学' });
  expect(form.schoolName).toBe(name);
});

test('each load shows the list if there is one, and deleting the last dialog the form', async () => {
  const dialogs = new DialogList();
  void dialogs.init();
  await server.refuse('dialoglist');
  expect(dialogs.status).toBe('error');
  // Shows that a successful load overrides the face chosen by hand.
  dialogs.show('form');
  void dialogs.init();
  await server.answer('dialoglist', { list: [{ id: 1 }] });
  expect([dialogs.status, dialogs.face]).toEqual(['success', 'list']);

  // The second call comes while the first is pending and sends nothing. After the deletion the
  // list is loaded again, and a null list counts as empty.
  void dialogs.deldialog(1);
  void dialogs.deldialog(1);
  await server.answer('deldialog');
  await server.answer('dialoglist', { list: null });
  expect([server.sent('deldialog').length, dialogs.face]).toEqual([1, 'form']);
});
