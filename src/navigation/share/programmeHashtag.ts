/** Longer words aren't taken as a tag by Xiaohongshu. */
const LONGEST = 15;

/** The tag of a note about a programme: with its university's name if that fits. */
export function programmeHashtag(university: string, programme: string) {
  const words = [university + programme, programme].find(({ length }) => length <= LONGEST);
  return words === undefined ? '' : `#${words}`;
}
