/** Every overlay that any screen may ask for. Its views come with their features. */
export function GlobalModalHost() {
  return null;
}
