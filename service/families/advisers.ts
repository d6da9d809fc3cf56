import { ADVISERS, type Adviser } from '../data/advisers.ts';
import { type Family, forUser, Refusal } from '../family.ts';
import { contentUrl, PORTS } from '../hosts.ts';

/** Contacts and groups that the app opens by number. */
const CONTACTS = [8, 9, 10, 11, 12, 13, 15, 16, 17, 18, 27, 28, 29, 30, 31, 32, 51, 52];
/** It has a banner, which stands under rankings. */
const RANKINGS_CONTACT = 51;

/** A page of the messaging service, through which students add a contact. */
const contactUrl = (name: string | number) => `http://localhost:${PORTS.outside}/contact/${name}`;

const CONSULTING = '咨询顾问老师';

/** Whoever writes and plans leaves the first talk to a colleague who knows the same region. */
const partnerOf = (adviser: Adviser) =>
  adviser.position === CONSULTING
    ? adviser
    : ADVISERS.find(
        ({ position, regions }) =>
          position === CONSULTING && regions.some((region) => adviser.regions.includes(region)),
      );

function contactOf(adviser: Adviser) {
  const partner = partnerOf(adviser) ?? adviser;
  return {
    id: adviser.id,
    name: adviser.name,
    position_desc: adviser.position,
    partner_id: partner.id,
    partner_name: partner.name,
    partner_avatar: partner.avatar,
    partner_position_desc: partner.position,
    partner_level_desc: partner.level,
    partner_custom_acquisition_url: contactUrl(`adviser-${partner.id}`),
  };
}

export const advisers: Family = {
  'customer_acquisition/index': () =>
    CONTACTS.map((id) => ({
      id,
      url: contactUrl(id),
      adv_img_url: id === RANKINGS_CONTACT ? contentUrl('rankart/contact.png') : '',
    })),
  'wecom/acquisition/getBackgroundAdviser': () => ({ user_id: 5 }),

  /** Clients have a consultant already. */
  'wecom/acquisition/getAdviserCustomAcquisitionV2': forUser(({ user, fields }) => {
    const adviser = ADVISERS.find(({ id }) => id === Number(fields.adviser_id));
    if (!adviser) return new Refusal('该顾问暂时无法联系', 2);
    const contact = contactOf(adviser);
    return user.info.isign ? new Refusal('已为您分配留学咨询顾问', 1, contact) : contact;
  }),

  /** Both rules admit everybody; each flag would speak against a student only if it were false. */
  'app/front/adviser/ruleJudge': () => ({
    4: 1,
    5: 1,
    newer_user: true,
    promotion_user: true,
    unmarket_user: true,
    unappointment_user: true,
  }),
};
