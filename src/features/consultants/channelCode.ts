/** Tells the messaging service that a contact came from the consultants' own pages. */
export const CHANNEL_CODE = '1079200';
