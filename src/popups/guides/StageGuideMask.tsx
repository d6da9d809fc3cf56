/** Asks who uses the app, and how far they are with their plans. */
export function StageGuideMask() {
  return null;
}
