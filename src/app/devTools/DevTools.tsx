import { Suspense, useEffect, useState } from 'react';
import { apiHostReady } from '#/core/settings/apiHostReady';
import { isTesting } from '#/core/settings/globals';
import { getActiveRoute } from '#/core/state/activeRoute';
import { clock } from '#/core/time/clock';
import { RootNavigation } from '#/navigation/RootNavigation';
import { lazyScreen } from '#/ui/page/lazyScreen';
import { records } from './records';

const Tools = lazyScreen(() => import('./Tools').then((tools) => tools.Tools));

type Navigation = { addListener(event: 'state', listener: () => void): () => void };

function recordRoute() {
  const route = getActiveRoute(RootNavigation.getRootState());
  if (route) records.routes.add({ at: clock.now(), name: route.name, params: route.params });
}

export function DevTools({ navigation }: { navigation: Navigation }) {
  const [, setHostKnown] = useState(false);
  useEffect(() => void apiHostReady.then(() => setHostKnown(true)), []);

  const isOn = isTesting();
  useEffect(
    () => (isOn ? navigation.addListener('state', recordRoute) : undefined),
    [isOn, navigation],
  );

  return (
    isOn && (
      <Suspense>
        <Tools />
      </Suspense>
    )
  );
}
