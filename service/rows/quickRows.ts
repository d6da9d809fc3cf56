import type { AdmissionCase } from '../data/cases.ts';
import type { Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';

/** Tiles of the quick-entry sheet: universities, programmes and cases, seen before or close to the one on show. */
const tile = (id: number, title: string, { logo, region, qs }: University) => ({
  id,
  title,
  univ_logo: logo,
  country_name: region.name,
  qs,
  sort: qs,
  sort_name: 'QS',
});

export const universityTile = (university: University) =>
  tile(university.id, university.name, university);

export const programmeTile = ({ id, university, cname }: Programme) =>
  tile(id, `${university.name}${cname}`, university);

export const caseTile = ({ id, title, programme }: AdmissionCase) =>
  tile(id, title, programme.university);
