import { createStores } from '#/app/createStores';
import { getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';

jest.mock('#/api/client/post', () => ({ post: jest.fn(async () => ({ code: 0, data: {} })) }));

beforeEach(() => {
  createStores();
});

test.each([
  ['top-menu-modal', 'modal:top-menu', 'openTopMenu'],
  ['clue-form-modal', 'modal:clue-form', 'openClueForm'],
  ['global-share-image-modal', 'share', 'setShareVisible'],
] as const)(
  '%s is free at once, its blocker only when the view has left',
  (lock, blocker, open) => {
    const { appStore, popupSchedulerStore } = stores;
    appStore[open](true);
    expect(getGlobalModalLockNames()).toEqual([lock]);
    expect(popupSchedulerStore.blockers).toContain(blocker);

    appStore[open](false);
    expect(getGlobalModalLockNames()).toEqual([]);
    expect(popupSchedulerStore.blockers).toEqual([blocker]);

    appStore[open](true);
    appStore.recoverTransientGlobalModals('test');
    expect(getGlobalModalLockNames()).toEqual([]);
    expect(popupSchedulerStore.blockers).toEqual([]);
    expect(appStore).toMatchObject({
      showTopMenu: false,
      clueForm: { show: false },
      showShare: false,
      globalModalHostKey: 1,
    });
  },
);
