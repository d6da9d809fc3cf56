/** Books a consultation. */
export function ClueFormModal() {
  return null;
}
