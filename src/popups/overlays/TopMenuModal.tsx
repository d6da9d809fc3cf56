/** Jumps to the home tab and to the messages. */
export function TopMenuModal() {
  return null;
}
