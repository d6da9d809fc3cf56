import type { Id } from '#/api/catalogue/Id';

/** A consultant as the tapped card or page knows them. */
export type AdviserRecord = {
  ava?: string | null;
  avatar?: string | null;
  name?: string | null;
  level?: string | null;
  position?: Id | null;
  position_text?: string | null;
};

/** How to reach a consultant. Whoever doesn't advise leaves the first talk to a partner who does. */
export type AdviserAcquisition = {
  id: Id;
  name?: string | null;
  position_desc?: string | null;
  partner_id?: Id | null;
  partner_name?: string | null;
  partner_avatar?: string | null;
  partner_position_desc?: string | null;
  partner_level_desc?: string | null;
  /** Adds the partner as a contact in the messaging service. */
  partner_custom_acquisition_url?: string | null;
};

/** Whom the student is invited to add. */
export type PreGuideProfile = {
  avatar?: string | null;
  name?: string | null;
  position?: string | null;
  /** 2: in place of the consultant who was tapped, whom the last two fields name. */
  mode: 1 | 2;
  adviserName?: string | null;
  adviserPosition?: string | null;
};

const CONSULTING = '咨询顾问老师';

export const isConsultingAdviser = ({ position, position_text }: AdviserRecord): boolean =>
  String(position) === '2' || String(position).includes(CONSULTING) || position_text === CONSULTING;

/** Ids come as numbers from one server and as texts from another. */
export const isOwnPartner = ({ id, partner_id }: AdviserAcquisition): boolean =>
  String(id) === String(partner_id);

/** The position is a code in some lists, which have its words beside it. */
const positionOf = ({ position, position_text }: AdviserRecord) =>
  (/^\d+$/.test(String(position)) ? position_text : position) ?? '';

export const profileOf = (adviser: AdviserRecord): PreGuideProfile => ({
  avatar: adviser.ava || adviser.avatar,
  name: adviser.name,
  position: `${adviser.level ?? ''}${positionOf(adviser)}`,
  mode: 1,
});

export const partnerProfileOf = (contact: AdviserAcquisition): PreGuideProfile => ({
  avatar: contact.partner_avatar,
  name: contact.partner_name,
  position: `${contact.partner_level_desc ?? ''}${contact.partner_position_desc ?? ''}`,
  mode: contact.partner_custom_acquisition_url && !isOwnPartner(contact) ? 2 : 1,
  adviserName: contact.name,
  adviserPosition: contact.position_desc,
});
