import { takeData } from '#/account/user/takeData';
import { api } from '#/api/catalogue';
import type { CustomerAcquisition } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';

/** The links under which a student reaches a consultant. After a refusal the last ones stay. */
export const getCustomerAcquisition = (store: AppStore): Promise<void> =>
  takeData(api.getCustomerAcquisition<CustomerAcquisition[]>(), (links) => {
    store.customerAcquisition = Array.isArray(links) ? links : [];
  });

export const getKyAdviser = (store: AppStore): Promise<void> =>
  takeData(api.getKyAdviser<AppStore['kyAdviser'] | null>(), (adviser) => {
    store.kyAdviser = adviser ?? { user_id: null };
  });
