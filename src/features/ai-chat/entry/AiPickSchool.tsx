import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import { aiPickApi } from '#/api/catalogue';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { AiPage, CLEAR } from '../AiPage';
import type { Id } from '../records';
import { useVisitKey } from '../useVisitKey';
import { useVisitRecords } from '../useVisitRecords';
import { BackgroundForm } from './BackgroundForm';
import { DialogList } from './DialogList';
import { FormFace } from './FormFace';
import { ListFace } from './ListFace';

/** The button rests this long after an answer. */
const PAUSE = 1_000;

const Entry = observer(function Entry({
  record,
}: {
  record: (button: number, dialogId: Id) => void;
}) {
  const [dialogs] = useState(() => new DialogList());
  const [form] = useState(() => new BackgroundForm());
  useEffect(() => {
    void form.loadExperiences();
    if (stores.userStore.info?.token) void form.prefill();
  }, [form]);
  useFocusEffect(useCallback(() => void dialogs.init(), [dialogs]));

  const navigation = useNavigation();
  const whenOnTop = useWhenOnTop();
  const { submit: createdialog, isSending } = useSubmit(async () => {
    const isSameStudent = watchSession();
    const problem = await form.check();
    // The checks may take long, and who has left wants no dialog any more.
    if (!isSameStudent() || !navigation.isFocused()) return;
    if (problem) return toast.info(problem);
    if (!stores.userStore.info?.token) return stores.onePassStore.login();
    const { code, message, data } = await aiPickApi.createdialog<{ new_id: Id }>(form.request);
    if (code === 0 && data) {
      whenOnTop(() => newRouteTo(addressTo('aipicklist', { id: data.new_id })));
      record(ClickTypes.CreateAndEnterDialogPage, data.new_id);
      void dialogs.init();
    } else toast.text(message);
    await clock.sleep(PAUSE);
  });

  const question = useLayer<Question>();
  const deldialog = async (id: Id) => {
    if (await dialogs.deldialog(id)) record(ClickTypes.DelDialog, id);
  };
  const toDialog = (id: Id) => {
    record(ClickTypes.EnterDialogPage, id);
    newRouteTo(addressTo('aipicklist', { id }));
  };

  const isForm = dialogs.face === 'form';
  return (
    <AiPage>
      <HeaderV2
        hiddenRight
        title={isForm ? '星澜智能选校' : ''}
        style={CLEAR}
        onPressLeft={isForm && dialogs.list.length > 0 ? () => dialogs.show('list') : undefined}
      />
      <LoadingView loadingStatus={dialogs.status} failureTop={160} onRefresh={dialogs.init}>
        {isForm ? (
          <FormFace form={form} dialogs={dialogs} isSending={isSending} onSubmit={createdialog} />
        ) : (
          <ListFace
            list={dialogs.list}
            onOpen={toDialog}
            onDelete={(id) => question.open({ onConfirm: () => void deldialog(id) })}
            onNew={() => dialogs.show('form')}
          />
        )}
      </LoadingView>
      <BottomSafeSpacer backgroundColor="transparent" />
      <ModalAlert layer={question} content="确定要删除吗？" />
    </AiPage>
  );
});

/** Where a dialog with 小澜 begins, and where the earlier ones are found. */
export const AiPickSchool = observer(function AiPickSchool() {
  const { postAnalyticsData } = useVisitRecords(PageNames.AiPickSchool);
  return (
    <Entry
      key={useVisitKey()}
      record={(button_id, related_id) => postAnalyticsData({ button_id, related_id })}
    />
  );
});
