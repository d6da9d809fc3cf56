/** The speaking practice has a blue of its own, which turns into purple on what is wide. */
export const tints = {
  blue: '#3F69FD',
  played: '#626BF3',
  pale: '#EEF2FF',
  panel: '#F6F7FB',
  score: '#FF7A2F',
  off: '#A5A5A5',
  sweep: ['#4D8BFF', '#7B61F5'],
} as const;
