import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { CustomerAcquisition } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';

/** The links under which a student reaches a consultant. After a refusal the last ones stay. */
export async function getCustomerAcquisition(store: AppStore): Promise<void> {
  const { code, data } = await api.getCustomerAcquisition<CustomerAcquisition[]>();
  if (code !== 0) return;
  runInAction(() => {
    store.customerAcquisition = Array.isArray(data) ? data : [];
  });
}

export async function getKyAdviser(store: AppStore): Promise<void> {
  const { code, data } = await api.getKyAdviser<{ user_id: string | null }>();
  if (code !== 0) return;
  runInAction(() => {
    store.kyAdviser = data;
  });
}
