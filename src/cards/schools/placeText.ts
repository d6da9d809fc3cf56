/** 英国 /伦敦; a city that is its own country stands there once. */
export const placeText = (country = '', city = '') =>
  `${country} ${city && city !== country ? `/${city}` : ''}`;
