import { escapeAddress } from '#/core/addresses/escapeAddress';

/** WeChat and the other services take only https pictures. */
export const overHttps = (address: string) => address.replaceAll('http://', 'https://');

export const sharedPicture = (address: string) => escapeAddress(overHttps(address));
