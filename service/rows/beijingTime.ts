/** "2026-09-01 08:30:00": how the server writes every time, in Beijing's clock. */
export const beijingTime = (time: number) =>
  new Date(time + 8 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');
