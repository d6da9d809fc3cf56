export type AbGroup = 'a' | 'b';

/** The last digit of the device id decides: odd is "a", even is "b", no digit is "a". */
export function getAbTestByDeviceId(deviceId: string): AbGroup {
  const digit = deviceId.match(/\d(?=\D*$)/)?.[0];
  return digit !== undefined && Number(digit) % 2 === 0 ? 'b' : 'a';
}
