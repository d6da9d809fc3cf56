import { upgradeWebSocket } from '@hono/node-server';

const LETTERS_A_FRAME = 4;
const DURATION = 2_400;

const announced = new Map<string, string>();

/** The text waits for the one socket that comes with this key. */
export const announceStream = (key: string, text: string) => announced.set(key, text);

/** Hands a reason over a few letters at a time, as if it were being written, and hangs up. */
export const reasonSocket = upgradeWebSocket((context) => {
  // The path's parts are gone by the time the socket opens.
  const key = context.req.param('key') ?? '';
  const letters = [...(announced.get(key) ?? '')];
  announced.delete(key);
  let timer: ReturnType<typeof setInterval> | undefined;
  return {
    onOpen(_event, socket) {
      const pause = (DURATION * LETTERS_A_FRAME) / Math.max(100, letters.length);
      timer = setInterval(() => {
        if (letters.length > 0) socket.send(letters.splice(0, LETTERS_A_FRAME).join(''));
        else socket.close(1000);
      }, pause);
    },
    onClose: () => clearInterval(timer),
  };
});
