/*
 * Loads the saved preferences of one dialog and hands them to the form once they are there. Until
 * then a loading or failure view, which can reload, takes the form's place.
 */
import { observer } from 'mobx-react-lite';
import { PageNames } from '#/api/analytics';
import { aiPickApi } from '#/api/catalogue';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useAnswer } from '#/ui/page/useAnswer';
import { AiPage, CLEAR } from '../AiPage';
import type { DialogPreference, Id } from '../records';
import { useVisitKey } from '../useVisitKey';
import { useVisitRecords } from '../useVisitRecords';
import { SettingsForm } from './SettingsForm';

function Settings({ dialogId }: { dialogId: Id }) {
  useVisitRecords(PageNames.AiPickSchoolSetting, dialogId);
  const { data, status, reload } = useAnswer(
    dialogId,
    (dialog_id) => aiPickApi.dialogpreference<DialogPreference>({ dialog_id }),
    { spinsAgain: true },
  );

  // Data decides first. Without it, a status other than 'loading' counts as a failure.
  return (
    <AiPage>
      <HeaderV2 hiddenRight style={CLEAR} />
      {data ? (
        <SettingsForm dialogId={dialogId} preference={data} />
      ) : (
        <LoadingView
          loadingStatus={status === 'loading' ? status : 'error'}
          failureTop={160}
          onRefresh={reload}
        />
      )}
    </AiPage>
  );
}

/** All of a dialog's preferences in one form. Saved, they become the student's next turn. */
export const AiPickSchoolSetting = observer(function AiPickSchoolSetting({
  route,
}: ScreenProps<'aipicksetting'>) {
  // The key holds the student and the dialog, so a change of either remounts Settings, and
  // SettingsForm seeds its fields anew.
  const { id = '' } = route.params;
  return <Settings key={useVisitKey(id)} dialogId={id} />;
});
