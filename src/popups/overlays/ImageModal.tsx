/** The app-wide picture viewer. */
export function ImageModal() {
  return null;
}
