/** The colours of the member page, the app's one dark screen. */
export const night = {
  ground: '#1D1C21',
  card: '#2C2B31',
  gold: '#E8C298',
  text: '#F5F1EA',
  faint: '#A09DA6',
} as const;
