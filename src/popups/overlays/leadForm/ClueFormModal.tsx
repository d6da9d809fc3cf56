/*
 * Keeps one form for as long as the component is mounted and shows it in a rising sheet while the
 * store's `clueForm.show` is true. Closing only changes the store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useAppStore } from '#/core/state/useStores';
import { usePopupSchedulerStore } from '#/popups/usePopupSchedulerStore';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { LeadForm } from './LeadForm';
import { LeadSheet } from './LeadSheet';

/** Books a consultation. Outside the consultants' hours it takes the place of their chat. */
export const ClueFormModal = observer(function ClueFormModal() {
  const appStore = useAppStore();
  const scheduler = usePopupSchedulerStore();
  const { show } = appStore.clueForm;
  const [form] = useState(() => new LeadForm());
  // Independent of `show`, so a change of account also clears the form behind a closed sheet.
  useEffect(() => form.watchAccount(), [form]);
  // `open` returns the form's `close`, which React runs as cleanup when `show` turns false.
  useEffect(() => (show ? form.open() : undefined), [show, form]);
  useLayerReport('clue_form_view', show);

  const close = () => appStore.openClueForm(false);
  return (
    <Layer
      isOpen={show}
      motion="rise"
      onBackdrop={close}
      onBack={close}
      onHidden={() => scheduler.setBlocked('modal:clue-form', false)}
    >
      <LeadSheet form={form} onClose={close} />
    </Layer>
  );
});
