/*
 * Carries out the two answers to a pushed message: ignoring it or opening it. Both choose by the
 * message's `type`, and `extra` serves as an address for HTML and as part of the chat's opening
 * text for CHAT. Clicks are recorded for an opened HTML message and for an ignored message of a
 * type other than CHAT.
 */
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { IS_IOS } from '#/core/device/platform';
import { MeiqiaModule } from '#/core/native/modules';
import { openMeiqia } from '#/core/native/openMeiqia';
import type { Stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { getPageInfo } from '#/navigation/pageInfo';

export type Message = Stores['appStore']['message'];

/** iPhones can't open the chat while a layer is on its way out. */
const WAY_OUT = 600;

/** Names the page that the message leads to. */
function record({ extra }: Message, clickType: number) {
  // From "univ?id=7" the id "7" is taken and sent as `related_id`.
  const { name, id } = getPageInfo(extra);
  void postClick(EventTypes.PushEvent, name, { module_name: extra }, clickType, { related_id: id });
}

export function ignoreMessage(message: Message): void {
  if (message.type === 'CHAT') MeiqiaModule.ListenMeiqiaMsg();
  else record(message, ClickTypes.ClosePushMessage);
}

/** Opens what the message is about. */
export function openMessage(message: Message): void {
  const { type, extra } = message;
  switch (type) {
    case 'IM':
    case 'MATE':
    case 'ORDER':
      // These three open nothing: the answer merely closes the box.
      break;
    case 'HTML':
      record(message, ClickTypes.OpenPushMessage);
      newRouteTo(extra);
      break;
    case 'TEXT':
      newRouteTo(addressTo('notifyMsg', { type: 6, name: '奖励消息' }));
      break;
    case 'CHAT': {
      const openChat = () => void openMeiqia(`个推消息打开${extra}`, '');
      if (IS_IOS) clock.after(WAY_OUT, openChat);
      else openChat();
      break;
    }
    // An unknown type, such as "NEWS", leads to the student's own page.
    default:
      newRouteTo('me');
  }
}
