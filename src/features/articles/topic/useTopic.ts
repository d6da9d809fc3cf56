import { useEffect, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { Fields } from '#/api/types';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { useLoaded } from '#/ui/page/useLoaded';
import { measurePicture } from '#/ui/pictures/measurePicture';
import { FeatureTopicStore } from './FeatureTopicStore';
import { topicKindOf } from './topicKinds';

type FeatureTopicInfo = {
  title?: string | null;
  /** 1: the first banner stands below the header. Else the second begins at the top of the screen. */
  is_use_banner?: Id | null;
  bannner?: string | null;
  banner_new?: string | null;
  mini_cover?: string | null;
  topic_type?: Id | null;
  /** "1": it can be filtered. */
  has_select?: Id | null;
  /** 0: withdrawn. */
  status?: Id | null;
};

export type Banner = { uri: string; height: number; isUnderHeader: boolean };

const LONGEST_WAIT = 3000;

/** All else on the page takes its place from the banner's height. One that doesn't come is none. */
async function measureBanner(info: FeatureTopicInfo): Promise<Banner | null> {
  const isUnderHeader = Number(info.is_use_banner ?? 1) !== 1;
  const uri = optimizedImage(isUnderHeader ? info.banner_new : info.bannner);
  const measuring = uri ? measurePicture(uri).catch(() => null) : null;
  const size = measuring && (await clock.within(LONGEST_WAIT, measuring, null));
  return size?.width ? { uri, height: (WIDTH * size.height) / size.width, isUnderHeader } : null;
}

/** Undefined until it is measured, and null where there is none. */
function useBanner(info?: FeatureTopicInfo) {
  const [banner, setBanner] = useState<Banner | null>();
  useEffect(() => {
    if (!info) return;
    let isCurrent = true;
    void measureBanner(info).then((measured) => isCurrent && setBanner(measured));
    return () => {
      isCurrent = false;
    };
  }, [info]);
  return banner;
}

type Topic = {
  info: FeatureTopicInfo;
  isWithdrawn?: boolean;
  /** None for a kind of list that the app doesn't know. */
  store?: FeatureTopicStore;
};

async function load(topicId: string, params: Fields): Promise<Topic | null> {
  if (!topicId) return null;
  const { code, data: info, message } = await api.specialtopics.getInfo<FeatureTopicInfo>(topicId);
  if (code !== 0) toast.info(message);
  if (code !== 0 || !info) return null;
  if (String(info.status) === '0') {
    toast.error('页面无法访问');
    return { info, isWithdrawn: true };
  }
  const kind = topicKindOf(info.topic_type);
  return { info, store: kind && new FeatureTopicStore(kind, topicId, params) };
}

export function useTopic(topicId: string, params: Fields) {
  const { value, status, reload } = useLoaded(() => load(topicId, params), { spinsAgain: true });
  const store = value?.store;
  useEffect(() => {
    store?.init();
    return store?.list.leave;
  }, [store]);
  // The list loads meanwhile.
  const banner = useBanner(value?.info);
  const isMeasuring = status === 'success' && banner === undefined;
  return {
    ...value,
    banner: banner ?? undefined,
    status: isMeasuring ? 'loading' : status,
    reload,
  } as const;
}
