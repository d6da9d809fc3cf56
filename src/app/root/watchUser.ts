import { reaction } from 'mobx';
import { queryClient } from '#/core/cache/queryClient';
import { stores } from '#/core/state/stores';

/** What the server said to one student must not show to the next. */
export const watchUser = () =>
  reaction(
    () => stores.userStore.info?.id_guest,
    (_id, previous) => {
      if (!previous) return;
      queryClient.removeQueries({ queryKey: ['user', String(previous)] });
      stores.pkStore.init();
    },
  );
