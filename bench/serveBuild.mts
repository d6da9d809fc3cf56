import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { serve } from '@hono/node-server';
import { webApp } from '../service/content/webApp.ts';

/** Builds the project in `folder` as students get it, and serves it. Answers its address. */
export async function serveBuild(folder: string, output: string): Promise<string> {
  console.log(`Building ${output} …`);
  const { status } = spawnSync(
    process.execPath,
    [resolve('node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', resolve(output)],
    {
      cwd: folder,
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
  if (status !== 0) throw new Error(`The project in ${folder} can't be built`);
  return new Promise((done) => {
    serve({ fetch: webApp(output).fetch, port: 0 }, ({ port }) => done(`http://localhost:${port}`));
  });
}
