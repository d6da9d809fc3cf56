const CHINA = '86';

/** The digits alone: contacts and browsers fill in "+86 138-0013-8000". */
export const bareNumber = (phone: string, areaCode: string) =>
  phone.replace(/[\s()-]/g, '').replace(`+${areaCode}`, '');

/** A Chinese number as it is read: "138 0013 8000". */
const fromvalue = (digits: string) =>
  [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7, 11)].filter(Boolean).join(' ');

/** The number is complete. */
export function showCap(phone: string, areaCode: string): boolean {
  const { length } = bareNumber(phone, areaCode);
  return areaCode === CHINA ? length === 11 : length > 5;
}

/** The number as most requests carry it. */
export const mobileOf = (phone: string, areaCode: string) =>
  `${areaCode}-${bareNumber(phone, areaCode)}`;

/**
 * What the field holds after a change. Chinese numbers are grouped; whoever deletes a space between the groups
 * means the digit before it.
 */
export function editPhone(next: string, before: string, areaCode: string): string {
  const digits = bareNumber(next, areaCode);
  if (areaCode !== CHINA) return digits.slice(0, 30);

  // The same number can also be filled in once more, without any of its spaces.
  const isSpaceDeleted =
    next.length === before.length - 1 && digits === bareNumber(before, areaCode);
  if (!isSpaceDeleted) return fromvalue(digits);
  const at = [...next].findIndex((sign, index) => sign !== before[index]);
  const digitsBefore = bareNumber(at < 0 ? next : next.slice(0, at), areaCode).length;
  const deleted = Math.max(0, digitsBefore - 1);
  return fromvalue(digits.slice(0, deleted) + digits.slice(deleted + 1));
}
