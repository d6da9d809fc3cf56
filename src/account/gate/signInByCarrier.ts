import { StackActions } from '@react-navigation/core';
import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import { getInstallCode, getInstallParams } from '#/core/native/installCode';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { getBeforeLoginUrl, getPageId, isNeedCloseLoginPage } from '#/navigation/pageIds';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { UserInfo } from '../types';
import { finishLogin } from './finishLogin';
import { leaveLogin } from './leaveLogin';
import { registerForm } from './registerForm';

type Login = {
  target: string | undefined;
  callBack: (() => unknown) | null;
  module_tag: unknown;
  promotion_code: unknown;
  closeAuthPage: () => void;
};

/** Signs in with the carrier's token and leads on. Answers the refusal where the server refuses. */
export async function signInByCarrier(
  accesstoken: string | undefined,
  { target, callBack, module_tag, promotion_code, closeAuthPage }: Login,
): Promise<ApiResponse | undefined> {
  const { appStore } = stores;
  const installCode = await getInstallCode();
  const { uid } = await getInstallParams();
  const answer = await api.onekeylogin<UserInfo | null>({
    accesstoken,
    channel: 1,
    register_url: getPageId(target) || getBeforeLoginUrl(),
    module_tag,
    promotion_code: installCode || appStore.promotion_code || promotion_code || '',
    share_user: uid,
  });
  const record = answer.data;
  if (answer.code !== 0 || !record?.token) return answer;

  const report = () => appStore.updataCid(true);
  finishLogin(record, { target, callBack, report, closeAuthPage });
  leadOn(target, record.regform_show === 1 ? registerForm(String(target), module_tag) : null);
  return undefined;
}

/** One-key logins mostly start on the page itself, which then stays. An open login screen makes room. */
function leadOn(target: string | undefined, form: object | null) {
  const isOverLogin = isNeedCloseLoginPage();
  if (form) {
    RootNavigation.dispatch(StackActions[isOverLogin ? 'replace' : 'push']('webview', form));
  } else if (target) {
    newRouteTo(target, !isOverLogin);
  } else if (isOverLogin) {
    leaveLogin(undefined, 'replace');
  }
}
