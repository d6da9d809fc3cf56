/** The whole screen with everything that lies over the pages. Only Android can take it. */
export async function captureWholeScreen(size: {
  width: number;
  height: number;
}): Promise<string | null> {
  try {
    const { captureScreen } = await import('react-native-view-shot');
    return await captureScreen({ format: 'png', quality: 1, ...size });
  } catch {
    return null;
  }
}
