/** Browsers keep the box in sight themselves, and a page that moved on blur would lose the tap that caused it. */
export const useRoomForKeyboard = () => ({ room: 0 });
