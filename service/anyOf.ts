/** A filter's choice, written "3,1,7": tells whether a value is chosen. Nothing chosen lets all through. */
export function anyOf(choice: unknown): (value: string | number) => boolean {
  const chosen = String(choice ?? '')
    .split(',')
    .filter(Boolean);
  return (value) => chosen.length === 0 || chosen.includes(String(value));
}
