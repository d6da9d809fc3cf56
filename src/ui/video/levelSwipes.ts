import type { GestureResponderEvent } from 'react-native';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { SystemSettingModule } from '#/core/native/modules';
import { toast } from '#/core/toast/toast';

/** Fractions, for as long as the app runs. The phone isn't asked for its own. */
const levels = { brightness: 0, volume: 0 };
/** A finger has to leave this distance behind. */
const SLACK = 10;

let startY = 0;

/** Adds a part of the way since the touch began. At its bounds a level waits for the way back. */
function swipe(kind: keyof typeof levels, y: number, length: number, slowness: number) {
  const level = levels[kind] + Math.trunc(startY - y) / length / slowness;
  levels[kind] = Math.min(1, Math.max(0, level));
  if (level >= 1 || level <= 0) startY = y;
  return levels[kind];
}

const percent = (level: number) => `${Math.round(level * 100)}%`;

/** Swipes up and down over a video: at the left they set the brightness, at the right the volume. */
export const levelSwipes = (videoHeight: number) => ({
  onTouchStart({ nativeEvent }: GestureResponderEvent) {
    startY = nativeEvent.pageY;
  },
  onTouchMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    if (Math.abs(pageY - startY) <= SLACK) return;
    if (pageX < WIDTH / 2) {
      const brightness = swipe('brightness', pageY, HEIGHT, 10);
      toast.text(`亮度 ${percent(brightness)}`, 100);
      SystemSettingModule.setAppBrightness(brightness);
    } else {
      const volume = swipe('volume', pageY, videoHeight, 20);
      toast.text(`音量 ${percent(volume)}`, 100);
      SystemSettingModule.setVolume(volume, { playSound: false, type: 'music', showUI: false });
    }
  },
});
