import { clearPersistedQueryCache } from '#/core/cache/queryClient';
import { crashReporter } from '#/core/crashes/crashReporter';
import { config } from '#/core/settings/config';
import { API_HOST_STORAGE_KEY, globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { toast } from '#/core/toast/toast';

export type Host = { base: string; done: string; failed: string };

const TOASTS = { done: 'API 域名切换成功！', failed: 'API 域名切换失败！' };

export const HOSTS = {
  test: { base: config.testApiBase, ...TOASTS },
  sandbox: { base: config.sandboxApiBase, ...TOASTS },
  production: {
    base: config.apiBase,
    done: '域名已切换到生产环境！',
    failed: '域名切换生产环境失败！',
  },
} satisfies Record<string, Host>;

/** Nothing of one server may reach the next: neither its answers nor its token. */
export async function switchHost(
  { base, done, failed }: Host,
  apiHost: string,
  setApiHost: (base: string) => void,
): Promise<void> {
  if (!base) return toast.info(failed);
  if (base === apiHost) return;
  try {
    await clearPersistedQueryCache();
    await appStorage.clearAll();
  } catch {
    return toast.info(failed);
  }
  stores.userStore.logout();
  globals.API_HOST = base;
  setApiHost(base);
  // The first clear has asked the old host anew for whatever was on its way.
  await clearPersistedQueryCache().catch(crashReporter.captureException);
  const { status } = await appStorage.setItem(API_HOST_STORAGE_KEY, base);
  toast.info(status === 200 ? done : failed);
}

/** All but the chosen host, which a clear that is still running would wipe too. */
export async function clearAppData(apiHost: string): Promise<void> {
  await appStorage.clearAll().catch(crashReporter.captureException);
  await appStorage.setItem(API_HOST_STORAGE_KEY, apiHost);
}
