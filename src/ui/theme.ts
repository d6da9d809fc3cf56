import { BASE_COLOR, MAJORUS_COLOR } from '#/core/device/layout';

/** The kit's few colours: what is blue can be pressed or is chosen, everything else stays quiet. */
export const colors = {
  brand: BASE_COLOR,
  /** Behind what is chosen, and behind icons. */
  brandSoft: '#EAF1FF',
  /** The blue of filters and of the libraries' headers. */
  deepBlue: '#0C32F6',
  link: MAJORUS_COLOR,
  title: '#262626',
  text: '#595959',
  faint: '#7A7F8A',
  line: '#E7E7E7',
  page: '#F7F9FC',
  /** Of chips and fields on white. */
  fill: '#F5F6F8',
  white: '#FFFFFF',
  /** Figures and marks that should catch the eye. */
  accent: '#FF701A',
  good: '#22A06B',
  warning: '#FA876B',
  danger: '#F04438',
  /** Over the screen, under a layer. */
  veil: '#00000080',
} as const;

/** Distances between things. A page keeps `PD_14` or `PD_20` free at its sides. */
export const spaces = { xs: 4, s: 8, m: 12, l: 16, xl: 24 } as const;

export const radii = { s: 4, m: 8, l: 12, pill: 999 } as const;
