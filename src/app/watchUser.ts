import { reaction } from 'mobx';
import { queryClient } from '#/core/cache/queryClient';
import { crashReporter } from '#/core/crashReporter';
import { DEVICE_INFO } from '#/core/globals';
import { stores } from '#/core/stores';

/** What the server said to one student must not show to the next. */
export const watchUser = () =>
  reaction(
    () => stores.userStore.info?.id_guest,
    (id, previous) => {
      crashReporter.setUser(id ? { id: String(id), device_id: DEVICE_INFO.deviceId } : null);
      if (previous) queryClient.removeQueries({ queryKey: ['user', String(previous)] });
    },
    { fireImmediately: true },
  );
