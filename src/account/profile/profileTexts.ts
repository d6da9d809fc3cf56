/** "138****8000". */
export const maskedNumber = (mobile?: string | null) =>
  mobile ? `${mobile.slice(0, 3)}****${mobile.slice(7)}` : '';

/** The day as it is written, which no time zone may move. */
export const birthText = (birth: string) =>
  birth.replace(
    /^(\d+)\D(\d+)\D(\d+).*$/s,
    (_, year: string, month: string, day: string) =>
      `${year}年${month.padStart(2, '0')}月${day.padStart(2, '0')}日`,
  );
