// Loads the module anew for each value of `__DEV__`, because the set of own origins is built once,
// on import. The share host is set with https, so its http form is refused in both builds.
jest.mock('#/core/settings/config', () => ({
  config: { webHost: 'http://192.168.1.2:4102', shareHost: 'https://share.test' },
}));

test.each([true, false])('http is trusted where a setting names it, and __DEV__ is %s', (isDev) => {
  Object.assign(globalThis, { __DEV__: isDev });
  jest.isolateModules(() => {
    const { isOwnPage } = require('./isOwnPage');
    expect(isOwnPage('http://192.168.1.2:4102/register-form')).toBe(isDev);
    expect(isOwnPage('http://share.test/')).toBe(false);
  });
});
