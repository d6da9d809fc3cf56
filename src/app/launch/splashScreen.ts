import { isRunningInExpoGo } from 'expo';
import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// While this module loads, because the system takes the picture away with the first view.
preventAutoHideAsync().catch(() => {});
if (!isRunningInExpoGo()) setOptions({ fade: true, duration: 300 });

let isVisible = true;

/** The picture that the system shows while the app starts. It comes once in a process. */
export const splashScreen = {
  isVisible: () => isVisible,
  async hide() {
    hide();
    isVisible = false;
  },
};
