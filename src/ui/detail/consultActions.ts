import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { WebUrlPrefix } from '#/api/clientConfig';
import { callHotline } from '#/core/callHotline';
import { openMeiqia } from '#/core/native/openMeiqia';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CollectionType } from './CollectionType';
import { groupLinkId } from './followRules';
import type { FooterRecord } from './footerRecord';
import { openContactLink } from './openContactLink';

/** The expert forms of schools and programmes. */
const EXPERT_FORMS: Partial<Record<CollectionType, string>> = { 1: '960021', 2: '960022' };

/** The ways to a consultant from the foot of a page. */
export const consultActions = (type: CollectionType, record: FooterRecord) => ({
  call() {
    record(ClickTypes.CallAdvice);
    void callHotline();
  },
  /** @param message what the chat says first for the student */
  chat(message?: string) {
    record(ClickTypes.Online);
    void openMeiqia(`${CollectionType[type]}页面`, message);
  },
  bookExpert() {
    record(ClickTypes.InviteExperts);
    newRouteTo(`${WebUrlPrefix()}/clue/#/indexNew?code=${EXPERT_FORMS[type] ?? ''}`);
  },
  joinGroup(countryId?: Id) {
    if (!openContactLink(groupLinkId(type, countryId))) return;
    record(ClickTypes.JoinGropChatBottom, { module_name: '添加企微群聊' });
  },
});
