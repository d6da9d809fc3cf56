/** Where a recorded search word came from. */
export const HotKeywordType = {
  /** Also a suggestion or a guess. */
  Typed: 0,
  /** Also the main hot list. */
  Placeholder: 1,
  Hidden: 2,
  History: 3,
  RegionalList: 4,
  Recommended: 5,
} as const;
