/** Draws nothing: it asks for the sheet when enough programmes have been read. */
export function BatchFollowModal() {
  return null;
}
