/** WeChat and the other services take only https pictures. */
export const overHttps = (address: string) => address.replaceAll('http://', 'https://');

/** An address that stays usable: blanks and Chinese are escaped, what is escaped already is left alone. */
export const escapeAddress = (address: string) =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');

export const sharedPicture = (address: string) => escapeAddress(overHttps(address));
