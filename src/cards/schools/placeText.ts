/** 英国 /伦敦; a city that is its own country stands there once. */
export const placeText = (country?: string | null, city?: string | null) =>
  `${country ?? ''} ${city && city !== country ? `/${city}` : ''}`;
