import clientConfig from '#/api/clientConfig';
import { IS_IOS } from '#/core/device/platform';
import { UMShareModule, UtilModule } from '#/core/native/modules';
import { IS_DEBUG } from '#/core/settings/globals';

const PROGRAMS: Record<string, { origin_id: string } | undefined> = clientConfig.mp;
const RELEASE = 0;
const TEST = 1;

/** Opens a page of one of the service's WeChat mini-programs. */
export function jumpToMp(path: string, code = '1001'): void {
  const originId = PROGRAMS[code]?.origin_id ?? '';
  const type = IS_DEBUG() ? TEST : RELEASE;
  if (IS_IOS) UtilModule.launchMiniProgram(originId, path, type);
  else UMShareModule.onWXLaunchMiniProgram(originId, path, type);
}

function readScreenParams(url: string): { code?: unknown; path?: unknown } {
  const text = /(?:^|&)screenParams=([^&]*)/.exec(url.split('?')[1] ?? '')?.[1];
  try {
    return (text && JSON.parse(decodeURIComponent(text))) || {};
  } catch {
    return {};
  }
}

/** Opens the mini-program page that a web page names in its `screenParams`. */
export function handleMp(url: string): void {
  const { code, path } = readScreenParams(url);
  jumpToMp(String(path ?? ''), String(code ?? ''));
}
