import { IntegralUrlPrefix } from '#/api/clientConfig';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';

/** Leads to the form, from the pop-up or the badge. Either way the pop-up counts as closed. */
export function openQuestionnaire(): void {
  const { wenjuanPopupStore } = stores;
  const formId = wenjuanPopupStore.formState?.form_id ?? '';
  void wenjuanPopupStore.closePopup();
  newRouteTo(`${IntegralUrlPrefix()}/customForm?id=${formId}&wenjuan=1`);
}
