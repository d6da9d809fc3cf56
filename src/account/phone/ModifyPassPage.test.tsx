/*
 * Drives the password page and the list of dialling codes through a real navigator, with the
 * network call replaced by prepared answers. Each test types and presses as a student would, then
 * compares the toasts, the requests and the route on top. Time is faked, so the pause before the
 * page closes can be checked to the millisecond.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { AcodePage } from './AcodePage';
import { ModifyPassPage } from './ModifyPassPage';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * Filled by one listener for the whole run, hence emptied in place before each test.
 */
const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

/**
 * Answers by path, looked up when a request is made, so a test can change them between two
 * presses. A path without an entry gets code 400 and an empty message.
 */
let answers: Record<string, object>;
/**
 * The fields of each request to one path, in the order they were made.
 */
const sent = (path: string) =>
  jest.mocked(post).mock.calls.flatMap(([to, fields]) => (to === path ? [fields] : []));

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const shown = () => navigation.getCurrentRoute()?.name;

beforeEach(async () => {
  jest.useFakeTimers();
  createStores();
  toasts.length = 0;
  answers = {};
  jest
    .mocked(post)
    .mockReset()
    .mockImplementation(async (path) => ({ code: 400, message: '', data: {}, ...answers[path] }));
  // The tab lies under the form, so that closing the form has somewhere to lead.
  drawScreens(
    { tab: () => null, modifypasspage: ModifyPassPage, acode: AcodePage },
    { name: 'tab' },
    { name: 'modifypasspage' },
  );
  await wait();
});
afterEach(() => jest.useRealTimers());

const PASSWORD = '密码长度6-30位，字母+数字';
const MIXED = '密码仅支持字母和数字，请勿输入特殊字符！';

async function save(pass: string, captcha = '123456') {
  type('请输入手机号', '13800138000');
  type('请输入验证码', captcha);
  type(PASSWORD, pass);
  await press('保存');
}

// The first three passwords are long enough to turn the button on, and fail when it is pressed: no
// digit, no letter, a space. The others break a length: 5 characters, 31 characters, a code of 5
// digits.
test.each([
  ['student', '123456', [MIXED]],
  ['1234567', '123456', [MIXED]],
  ['student 1', '123456', [MIXED]],
  // The button is off.
  ['stud1', '123456', []],
  [`1${'a'.repeat(30)}`, '123456', []],
  ['student1', '12345', []],
])('"%s" with the code %s is not sent', async (pass, captcha, told) => {
  await save(pass, captcha);
  expect(toasts).toEqual(told);
  expect(sent('v1/user/resetpassword')).toEqual([]);
});

test('a new password is saved once, and the screen closes unless the student has left it', async () => {
  answers['v1/user/resetpassword'] = { code: 3, message: '验证码错误' };
  await save('student1');
  expect(toasts.splice(0)).toEqual(['验证码错误']);

  answers['v1/user/resetpassword'] = { code: 0 };
  await press('保存');
  // This press falls into the pause after the success. The two requests expected below are the
  // refused one and the accepted one, so it has sent nothing.
  await press('保存');
  expect(toasts).toEqual(['密码修改成功！']);
  const fields = { mobile: '13800138000', captcha: '123456', password: 'student1' };
  expect(sent('v1/user/resetpassword')).toEqual([fields, fields]);
  await wait(799);
  expect(shown()).toBe('modifypasspage');
  await wait(1);
  expect(shown()).toBe('tab');

  act(() => navigation.navigate('modifypasspage'));
  await wait();
  await save('student1');
  // The student leaves during the pause and opens another page, which the delayed closing must not
  // take away.
  act(() => {
    navigation.goBack();
    navigation.navigate('acode');
  });
  await wait(800);
  expect(shown()).toBe('acode');
});

test('the dialling code is chosen from a list that can be loaded again', async () => {
  answers['v1/app/acode'] = { code: 3 };
  await press('+86');
  await wait(100);
  answers['v1/app/acode'] = {
    code: 0,
    data: { A: [{ name: '埃及', code: '20' }], B: null, 0: [{ name: '英国', code: '44' }] },
  };
  await press('刷新');
  await wait(100);
  // Headings and rows come first, then the signs of the column. The key 0 leads although it was
  // written last, and B, which has null for its areas, keeps its heading and its sign.
  const texts = screen.getAllByText(/^(常用|A|B|\+|英国|埃及)$/).map(({ props }) => props.children);
  expect(texts).toEqual(['常用', '英国', 'A', '埃及', 'B', '+', 'A', 'B']);

  await press('英国');
  expect(shown()).toBe('modifypasspage');
  // Six digits are enough outside China, and the space is gone from the number that is sent.
  type('请输入手机号', '7400 12');
  answers['v1/user/captcha/send'] = { code: 3, message: '请稍后再试' };
  await press('发送验证码');
  expect(sent('v1/user/captcha/send')).toEqual([{ mobile: '44-740012' }]);
  expect(toasts).toEqual(['获取验证码错误:请稍后再试']);
});
