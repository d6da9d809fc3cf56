import type { PreferenceTexts } from '../types';

const numbers = (ids: PreferenceTexts['intention_area']) =>
  String(ids ?? '')
    .split(',')
    .map(Number);

/** Countries that the programme list files under one region. */
const SHARED_REGION = 1332;
const SHARING = new Set([15, 80, 81, 16, 82, 1166, 14]);
/** A country that is a region of its own there. */
const OWN_REGION = 1205;

/** The regions that the programme list shows a student, as their ids joined by commas. */
export function getFilterAreaId(preference: PreferenceTexts): string {
  const others = numbers(preference.other_forward_country);
  const areas = numbers(preference.intention_area).filter(Boolean);
  if (others.some((id) => SHARING.has(id))) areas.push(SHARED_REGION);
  if (others.includes(OWN_REGION)) areas.push(OWN_REGION);
  return [...new Set(areas)].join(',');
}
