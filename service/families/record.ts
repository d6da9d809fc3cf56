import type { Family } from '../family.ts';

const portraits = new Map<unknown, { stage: number; role: number }>();

/** The record host: what devices do and who uses them. */
export const record: Family = {
  'api/behavior/user': () => null,
  'api/adbehavioredit': () => null,
  'api/notice/save': () => null,
  'api/promotion/updatePromotionCode': () => null,
  'api/promotion/getNewUserCreativeConfig': () => null,

  'api/devices-users/createPortrait': ({ fields: { device_id, stage, role } }) => {
    portraits.set(device_id, { stage: Number(stage), role: Number(role) });
    return null;
  },

  /** Without `current` until a portrait was made. */
  'api/devices-users/getPortraitEnum': ({ fields }) => ({
    current: portraits.get(fields.device_id),
  }),
};
