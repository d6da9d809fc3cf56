/*
 * Turns saved preferences into the form's fields and holds the rules by which the form is
 * corrected, checked and put into words. The functions leave their input unchanged. typedScore
 * runs at each keystroke, withFinalScore builds on it once the field is left, and problemOf and
 * phraseOf are meant for a form that has been through both.
 */
import { idsIn } from '#/filters/frame/chosen';
import type { DialogPreference, LanguageOption } from '../records';
import { preferencePhrase } from '../turnTexts';

export type Config = NonNullable<DialogPreference['config']>;

export type PreferenceForm = {
  ambition_areas: string;
  ambition_direction: string;
  scheme_preference: string;
  language: LanguageOption | null;
  language_score: string;
};

export function savedForm({ config, data }: DialogPreference): PreferenceForm {
  // Compared as strings, since an id may be a number on one side and text on the other. Without a
  // match the saved score is dropped too.
  const language = config?.language?.find(
    ({ value }) => String(value) === String(data?.language_type),
  );
  return {
    ambition_areas: String(data?.ambition_areas ?? ''),
    ambition_direction: String(data?.ambition_direction ?? ''),
    scheme_preference: String(data?.scheme_preference ?? ''),
    language: language ?? null,
    language_score: String((language && data?.language_score) ?? ''),
  };
}

/** One region offers its own directions. */
export function directionsFor({ apply_direction }: Config, areas: string) {
  const [only, second] = idsIn(areas);
  // No region, several, or one without a list fall back to "all". A region whose own list is empty
  // offers nothing, because an empty array is truthy.
  return (only && !second && apply_direction?.[only]) || apply_direction?.all || [];
}

const bounds = ({ range }: LanguageOption) => ({
  min: Number(range?.min ?? 0),
  max: Number(range?.max ?? Infinity),
});

/** While it is typed, a low score may be the beginning of a higher one. */
export function typedScore(text: string, language: LanguageOption): string {
  // Parsing would drop the point, and "6.5" could not be typed.
  if (text.endsWith('.')) return text;
  const score = Number.parseFloat(text);
  if (Number.isNaN(score)) return '';
  const { min, max } = bounds(language);
  // Steps of 0.5, held within the range at once: for 5 to 9, "6.3" doubles to 12.6, rounds to 13
  // and gives "6.5".
  if (language.title === '雅思')
    return String(Math.min(max, Math.max(min, Math.round(score * 2) / 2)));
  // Whole points, with the cap at least 10. The minimum isn't applied yet: for 60 to 120, "1" and
  // "11" must survive on the way to "110".
  return String(Math.min(Math.max(max, 10), Math.max(0, Math.round(score))));
}

/** The form once the student has left the score's field. */
export function withFinalScore(form: PreferenceForm): PreferenceForm {
  const { language } = form;
  if (!language) return form;
  const typed = typedScore(form.language_score.replace(/\.+$/, ''), language);
  // Raises only scores above 10: with a minimum of 60, "11" becomes "60" while "8" stays "8".
  const isRaised = Number(typed) > 10 && Number(typed) < bounds(language).min;
  return { ...form, language_score: isRaised ? String(bounds(language).min) : typed };
}

export function problemOf(form: PreferenceForm): string | undefined {
  // A language doesn't count as a preference here, so choosing only a test and a score is still a
  // problem.
  if (!form.ambition_areas && !form.ambition_direction && !form.scheme_preference)
    return '请选择偏好！';
  return form.language && !form.language_score ? '请填写分数！' : undefined;
}

export const phraseOf = (form: PreferenceForm, config: Config) =>
  preferencePhrase({
    regions: { options: config.area ?? [], chosen: form.ambition_areas },
    directions: {
      options: directionsFor(config, form.ambition_areas),
      chosen: form.ambition_direction,
    },
    style: { options: config.mold ?? [], chosen: form.scheme_preference },
    language: form.language
      ? { title: form.language.title, score: form.language_score }
      : undefined,
  });
