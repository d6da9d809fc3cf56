import { IS_IOS } from '#/core/device/platform';
import { isOnlineCall } from '#/core/settings/isOnlineCall';
import { stores, type UserInfo } from '#/core/state/stores';
import { MeiqiaModule } from './modules';

/**
 * Opens the chat with a consultant, or the lead form while none is there. `comment` tells the
 * consultant where the student comes from; `message` is sent for the student, once in a run of the app.
 */
export async function openMeiqia(
  comment = '',
  message = '你好，我想咨询一下留学申请相关的问题',
): Promise<void> {
  const { appStore, userStore } = stores;
  appStore.clearChatMessage();
  if (!isOnlineCall()) {
    appStore.openClueForm();
    return;
  }
  const info: Partial<UserInfo> = userStore.info ?? {};
  const clientInfo = {
    tel: info.mobile ?? '',
    name: info.nicker ?? '',
    getui_cid: appStore.cid,
    comment,
    userrole: userStore.user_role,
    bunivname: userStore.buniv_name,
    bmajorname: userStore.bmajor_name,
    degrees: userStore.degrees,
    forwarddegrees: userStore.forward_degrees,
    forwardcountry: userStore.forward_country,
    avatar: info.avatar ?? '',
  };
  const isNew = !userStore.userMeiqiaSendMsg.includes(message);
  if (isNew) userStore.changeMeiqiaList(message);
  const text = isNew ? message : '';
  if (IS_IOS) MeiqiaModule.RNOpenMQVC(JSON.stringify(clientInfo), text);
  else MeiqiaModule.show({ clientInfo }, text);
}
