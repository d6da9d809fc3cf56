/** The cost screens are warm where the rest of the app is blue. */
export const palette = {
  ink: '#2F1513',
  faint: '#8A726C',
  yellow: '#FFDD55',
  cream: '#FFF8E3',
  orange: '#FF7A1A',
  line: '#EBDFD3',
} as const;
