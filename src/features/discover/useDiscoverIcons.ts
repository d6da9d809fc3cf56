import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '#/api/catalogue';
import type { DiscoverIcon, DiscoverIndex } from '#/api/records/home';
import type { LoadingStatus } from '#/ui/loading/LoadingView';

/** The entries at the top of the discover tab. The page does without them when the server refuses. */
export function useDiscoverIcons() {
  const [state, setState] = useState<{ status: LoadingStatus; icons: readonly DiscoverIcon[] }>({
    status: 'loading',
    icons: [],
  });

  const load = async () => {
    const { code, data } = await api.discoverIndex<DiscoverIndex>();
    setState({ status: 'success', icons: (code === 0 && data?.icons) || [] });
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);

  return { ...state, load };
}
