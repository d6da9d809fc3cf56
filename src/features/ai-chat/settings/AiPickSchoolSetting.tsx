import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { PageNames } from '#/api/analytics';
import { aiPickApi } from '#/api/catalogue';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { LoadingView } from '#/ui/page/LoadingView';
import { AiPage, CLEAR } from '../AiPage';
import type { DialogPreference, Id } from '../records';
import { useVisitKey } from '../useVisitKey';
import { useVisitRecords } from '../useVisitRecords';
import { SettingsForm } from './SettingsForm';

function Settings({ dialogId }: { dialogId: Id }) {
  useVisitRecords(PageNames.AiPickSchoolSetting, dialogId);
  const [loaded, setLoaded] = useState<DialogPreference | 'loading' | 'error'>('loading');

  const init = useCallback(async () => {
    if (!dialogId) return setLoaded('error');
    setLoaded('loading');
    const { code, data } = await aiPickApi.dialogpreference<DialogPreference>({
      dialog_id: dialogId,
    });
    setLoaded(code === 0 && data ? data : 'error');
  }, [dialogId]);
  useEffect(() => void init(), [init]);

  return (
    <AiPage>
      <HeaderV2 hiddenRight style={CLEAR} />
      {typeof loaded === 'string' ? (
        <LoadingView loadingStatus={loaded} failureTop={160} onRefresh={init} />
      ) : (
        <SettingsForm dialogId={dialogId} preference={loaded} />
      )}
    </AiPage>
  );
}

/** All of a dialog's preferences in one form. Saved, they become the student's next turn. */
export const AiPickSchoolSetting = observer(function AiPickSchoolSetting({
  route,
}: ScreenProps<'aipicksetting'>) {
  const { id = '' } = route.params;
  return <Settings key={useVisitKey(id)} dialogId={id} />;
});
