const CHINA = '86';

export const withoutSpaces = (text: string) => text.replace(/\s/g, '');

/** A Chinese number as it is read: "138 0013 8000". */
export function fromvalue(phone: string): string {
  const digits = withoutSpaces(phone).slice(0, 11);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ');
}

/** The number is complete. */
export function showCap(phone: string, areaCode: string): boolean {
  const { length } = withoutSpaces(phone);
  return areaCode === CHINA ? length === 11 : length > 5;
}

/** The number as most requests carry it. */
export const mobileOf = (phone: string, areaCode: string) => `${areaCode}-${withoutSpaces(phone)}`;

/**
 * What the field holds after a change. Chinese numbers are grouped; whoever deletes a space between the groups
 * means the digit before it.
 */
export function editPhone(next: string, before: string, areaCode: string): string {
  const digits = withoutSpaces(next);
  if (areaCode !== CHINA) return digits.slice(0, 30);

  const isSpaceDeleted = next.length < before.length && digits === withoutSpaces(before);
  if (!isSpaceDeleted) return fromvalue(digits);
  const at = [...next].findIndex((sign, index) => sign !== before[index]);
  const digitsBefore = withoutSpaces(at < 0 ? next : next.slice(0, at)).length;
  const deleted = Math.max(0, digitsBefore - 1);
  return fromvalue(digits.slice(0, deleted) + digits.slice(deleted + 1));
}
