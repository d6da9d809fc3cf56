import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';

/** The Android permissions that the app's own code asks the student for. */
function askedPermissions(): string[] {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const code = files
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => readFileSync(`src/${file}`, 'utf8'));
  return Array.from(code.join('\n').matchAll(/\bPERMISSIONS\.([A-Z_]+)/g), ([, name = '']) => name);
}

test('the native projects declare what the app asks the phone for', () => {
  const cli = require.resolve('expo/bin/cli');
  const json = execFileSync(process.execPath, [cli, 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const { icon, _internal } = JSON.parse(String(json));
  const { android, ios } = _internal.modResults;
  const { manifest } = android.manifest;
  const { infoPlist } = ios;

  expect(icon).toBeDefined();
  // Android refuses what isn't declared without asking anybody.
  const declared = manifest['uses-permission'].flatMap(({ $ }: { $: Record<string, string> }) =>
    $['tools:node'] === 'remove' ? [] : $['android:name']?.replace('android.permission.', ''),
  );
  expect(askedPermissions()).toContain('POST_NOTIFICATIONS');
  expect(declared).toEqual(expect.arrayContaining(askedPermissions()));
  expect(JSON.stringify(manifest.application)).toContain('"android:scheme":"pathar"');
  // A phone in dark mode would write white on the app's white fields.
  expect(android.strings.resources.string).toContainEqual({
    $: expect.objectContaining({ name: 'expo_system_ui_user_interface_style' }),
    _: 'light',
  });
  for (const scheme of ['tel', 'market', 'weixin']) {
    expect(JSON.stringify(manifest.queries)).toContain(`"android:scheme":"${scheme}"`);
  }
  expect(JSON.stringify(infoPlist.CFBundleURLTypes)).toContain('"pathar"');
  // Without the one a device that can't dial answers with an error; without the other nobody can add a consultant.
  expect(infoPlist.LSApplicationQueriesSchemes).toEqual(['tel', 'weixin']);
  // The system's own menus and pickers speak the app's language, not the phone's.
  expect(infoPlist.CFBundleDevelopmentRegion).toBe('zh_CN');
});
