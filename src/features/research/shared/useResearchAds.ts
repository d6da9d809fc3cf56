import { useEffect, useEffectEvent, useState } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { newRouteTo } from '#/navigation/newRouteTo';

type AdvertiseItem = { id: Id; img?: string | null; url?: string | null };

const POSITION = 1141;

/** The ads over both pages of offers. Without them a page is whole, so a failure says nothing. */
export function useResearchAds(page: number) {
  const [list, setList] = useState<AdvertiseItem[]>([]);

  const reload = async () => {
    const { code, data } = await api.getAdvsOnAdisver<AdvertiseItem[]>(898, 1140, POSITION);
    if (code === 0) setList(Array.isArray(data) ? data : []);
  };
  const load = useEffectEvent(reload);
  useEffect(() => void load(), []);

  const open = ({ id, url }: AdvertiseItem) => {
    const fields = { related_id: id, position_id: POSITION };
    void postClick(EventTypes.ButtonEvent, page, {}, ClickTypes.Advertise, fields);
    if (url) newRouteTo(url);
  };

  return { list, open, reload };
}
