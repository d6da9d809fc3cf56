/** A flag of the server or of an address, where "0" is as off as 0. */
export const isSet = (flag: unknown) => Boolean(flag) && flag !== '0' && flag !== 'false';
