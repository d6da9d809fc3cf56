/** A phone's list may keep the room of its pull indicator until it is moved by a point. */
export const nudgesAfterRefresh: boolean = true;
