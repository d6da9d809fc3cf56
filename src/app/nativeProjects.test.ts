import { execFileSync } from 'node:child_process';

test('the native projects declare what the app asks the phone for', () => {
  const cli = require.resolve('expo/bin/cli');
  const json = execFileSync(process.execPath, [cli, 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const { icon, _internal } = JSON.parse(String(json));
  const { manifest } = _internal.modResults.android.manifest;

  expect(icon).toBeDefined();
  expect(JSON.stringify(manifest['uses-permission'])).toContain('POST_NOTIFICATIONS');
  expect(JSON.stringify(manifest.application)).toContain('"android:scheme":"pathar"');
  for (const scheme of ['tel', 'market']) {
    expect(JSON.stringify(manifest.queries)).toContain(`"android:scheme":"${scheme}"`);
  }
  const { infoPlist } = _internal.modResults.ios;
  expect(JSON.stringify(infoPlist.CFBundleURLTypes)).toContain('"pathar"');
  // Without it a device that can't dial answers with an error instead of a no.
  expect(infoPlist.LSApplicationQueriesSchemes).toContain('tel');
  // The system's own menus and pickers speak the app's language, not the phone's.
  expect(infoPlist.CFBundleDevelopmentRegion).toBe('zh_CN');
});
