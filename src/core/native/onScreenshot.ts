import { addScreenshotListener } from 'expo-screen-capture';

/** Tells when the student has taken a picture of the screen. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
