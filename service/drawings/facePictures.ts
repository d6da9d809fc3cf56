/**
 * Draws five faces that differ only in the mouth, each in grey and, under the same name with
 * `_sel`, in yellow. All ten are built at load, and `facePicture` finds them after dropping any
 * leading slashes.
 */
const MOUTHS = {
  'very-dissatisfied': 'M11 27Q18 17 25 27M9 9.5l6 2.5M27 9.5l-6 2.5',
  'relatively-dissatisfied': 'M12 26Q18 21 24 26',
  commonly: 'M12 24H24',
  'quite-satisfied': 'M12 22Q18 28 24 22',
  'very-satisfied': 'M10.5 21H25.5A7.5 7.5 0 0 1 10.5 21Z',
};

/**
 * Drawn on 36 by 36 and shown at three times that size. The mouth is a stroke without fill, so
 * even the closed shape of `very-satisfied` stays an outline.
 */
const face = (mouth: string, skin: string, ink: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="108" height="108" viewBox="0 0 36 36"><circle cx="18" cy="18" r="18" fill="${skin}"/><g fill="${ink}"><circle cx="12.5" cy="15" r="2"/><circle cx="23.5" cy="15" r="2"/></g><path d="${mouth}" fill="none" stroke="${ink}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

const PICTURES = new Map<string, string>(
  Object.entries(MOUTHS).flatMap(([name, mouth]) => [
    [`orv-app/search/${name}`, face(mouth, '#E9ECF2', '#9AA1AF')],
    [`orv-app/search/${name}_sel`, face(mouth, '#FFD040', '#7A4A00')],
  ]),
);

/** The five faces of the satisfaction form, plain and chosen. */
export const facePicture = (place: string) => PICTURES.get(place.replace(/^\/+/, ''));
