import { Image } from 'expo-image';
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import clientConfig from '#/api/clientConfig';
import type { AbGroups, BaseConfig } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheManager } from '#/core/cache/CacheManager';
import { clearPersistedQueryCache } from '#/core/cache/queryClient';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { isSet } from '#/core/values/isSet';

const CACHED = { key: 'appBaseConfig', version: '1.0.0' };
const SEVEN_DAYS = 7 * 24 * 3_600_000;

/** For the server's, which is used whenever it comes. */
const LONGEST_WAIT = { withCached: 3_000, without: 10_000 };

/** The last known configuration holds until the server's arrives, and when none does. */
export async function getBaseConfig(store: AppStore): Promise<void> {
  try {
    const cached = await CacheManager.get<BaseConfig>({ ...CACHED, ttl: SEVEN_DAYS });
    if (cached) use(store, cached);
    const longest = cached ? LONGEST_WAIT.withCached : LONGEST_WAIT.without;
    await clock.within(longest, loadConfig(store), undefined);
  } catch {}
}

async function loadConfig(store: AppStore) {
  const stamp = globals.CACHE_TIME;
  runInAction(() => {
    store.isConfigAwaited = true;
  });
  try {
    const { code, data } = await api.appConfig<BaseConfig>();
    if (code !== 0 || !data) return;
    if (data.t && String(data.t) !== stamp) await clearPersistedQueryCache();
    runInAction(() => {
      store.configLoadedFromNetwork = true;
    });
    await CacheManager.set(CACHED, data);
    use(store, data);
    void appStorage.setItem('config', data);
  } finally {
    runInAction(() => {
      store.isConfigAwaited = false;
    });
  }
}

function use(store: AppStore, config: BaseConfig) {
  runInAction(() => {
    store.config = { ...config, config: config.config ?? {}, html: config.html ?? {} };
    store.applyConfigData(config);
    store.finishConfig = true;
  });
}

/** The server writes numbers as texts now and then. */
export function applyConfigData(store: AppStore, config: BaseConfig) {
  const { abtest, t, is_whitelist, wx_share_number, online } = config;
  if (abtest) {
    for (const group of Object.keys(store.abtest) as (keyof AbGroups)[]) {
      store.abtest[group] = abtest[group] || 'a';
    }
  }
  if (t) globals.CACHE_TIME = String(t);
  preloadBackgrounds();
  if (is_whitelist) globals.AB_TEST = String(is_whitelist);
  if (Number(wx_share_number)) {
    const miniProgram = clientConfig.mp[Number(wx_share_number) === 5 ? '1001' : '1002'];
    globals.SHARE_WX_USERNAME = miniProgram.origin_id;
  }
  globals.CONFIG_ONLINE = isSet(online);
  store.isReview = Number(config.config?.['login-setup']) !== 1;
  stores.wenjuanPopupStore.setEnabled(Number(config.config?.['show-wenjuan']) === 1);
}

function preloadBackgrounds() {
  const pictures = ['major', 'univ', 'case'].map(
    (name) => `${contentUrl(`orv-app/bg-phone-${name}.png`)}?t=${globals.CACHE_TIME}`,
  );
  Image.prefetch(pictures).catch(() => {});
}
