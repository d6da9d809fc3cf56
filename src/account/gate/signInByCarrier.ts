/*
 * Trades the carrier's token for an account and moves the student on. `askServer` collects the
 * install data and asks, `newestLogin` drops overtaken answers, `finishLogin` signs in and closes
 * the carrier's page, and `leadOn` navigates last.
 */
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
import { newestLogin } from './newestLogin';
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
  login: Login,
): Promise<ApiResponse | undefined> {
  // The promise covers the install lookups as well as the request. Undefined means that a newer
  // login has taken over, and nothing more may happen here.
  const answer = await newestLogin(askServer(accesstoken, login));
  if (!answer) return undefined;
  const record = answer.data;
  // Code 0 without a token is no login either and goes back to the caller like a refusal.
  if (answer.code !== 0 || !record?.token) return answer;

  const { target, callBack, module_tag, closeAuthPage } = login;
  const report = () => stores.appStore.updataCid(true);
  finishLogin(record, { target, callBack, report, closeAuthPage });
  // `Number` lets both 1 and "1" ask for the form.
  leadOn(
    target,
    Number(record.regform_show) === 1 ? registerForm(String(target), module_tag) : null,
  );
  return undefined;
}

async function askServer(
  accesstoken: string | undefined,
  { target, module_tag, promotion_code }: Login,
) {
  const installCode = await getInstallCode();
  const { uid } = await getInstallParams();
  // The first promotion code found wins: without an install code, "A" in the store beats "B" from
  // the login.
  return api.onekeylogin<UserInfo | null>({
    accesstoken,
    channel: 1,
    register_url: getPageId(target) || getBeforeLoginUrl(),
    module_tag,
    promotion_code: installCode || stores.appStore.promotion_code || promotion_code || '',
    share_user: uid,
  });
}

/** One-key logins mostly start on the page itself, which then stays. An open login screen makes room. */
function leadOn(target: string | undefined, form: object | null) {
  // Read before navigating, because the navigation changes which screen is on top.
  const isOverLogin = isNeedCloseLoginPage();
  if (form) {
    RootNavigation.dispatch(StackActions[isOverLogin ? 'replace' : 'push']('webview', form));
  } else if (target) {
    newRouteTo(target, !isOverLogin);
  } else if (isOverLogin) {
    // Without form, target or open login screen nothing is left to do, and the student stays where
    // the login began.
    leaveLogin(undefined, 'replace');
  }
}
