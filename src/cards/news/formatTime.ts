/** The length of a video. Hardly one lasts an hour, so "00:05:12" is "05:12". */
export const formatTime = (length?: string | null) =>
  (length ?? '').replace(/^00:(?=\d\d:\d\d$)/, '');
