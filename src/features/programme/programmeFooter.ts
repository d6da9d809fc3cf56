import type { Id } from '#/api/catalogue/Id';
import { CollectionType } from '#/ui/detail/CollectionType';
import { studyGroupOf } from '#/ui/detail/followRules';

type Programme = { countryId?: Id | null; school?: string | null; name?: string | null };

/** What the foot of both of a programme's screens knows of it. */
export const programmeFooter = (id: Id, { countryId, school, name }: Programme) => ({
  collectType: CollectionType.专业,
  cid: id,
  isAbTest: true,
  chatInfo: studyGroupOf(countryId),
  chatDataMsg: name
    ? `你好，我对${school ?? ''}${name}这个专业感兴趣，想咨询更多关于这个专业的留学申请信息`
    : undefined,
});

/** Tells the server that a consultation began at a programme. */
export const PROGRAMME_CONSULT = { channel: '1079205', scene: 'major' };
