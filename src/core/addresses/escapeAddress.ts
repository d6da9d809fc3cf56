/** An address that stays usable: blanks and Chinese are escaped, what is escaped already is left alone. */
export const escapeAddress = (address: string) =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');
