/*
 * Checks that readable hides secret fields and the current token, and copes with values that JSON
 * cannot write.
 */
import { createStores } from '#/app/createStores';
import { readable } from './readable';

test('a value reads as text without what opens the account', () => {
  createStores().userStore.info = { id_guest: 7, token: 'a1b2c3' };
  const endless: Record<string, unknown> = {};
  endless.itself = endless;

  // The token here is not the student's present one, so only its field name can hide it.
  expect(readable({ user: { id_guest: 7, token: 'older' }, captcha: '123456', code: 0 })).toBe(
    '{\n  "user": {\n    "id_guest": 7,\n    "token": "•••"\n  },\n  "captcha": "•••",\n  "code": 0\n}',
  );
  expect(readable('opened /mission?key=a1b2c3')).toBe('opened /mission?key=•••');
  expect(readable(new Error('refused a1b2c3'))).toContain('refused •••');
  expect(readable(undefined)).toBe('undefined');
  expect(readable(endless)).toBe('[object Object]');
});
