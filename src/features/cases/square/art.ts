/** One of the square's pictures, by its path on the content host. */
export const art = (name: string) => `orv-app/square/${name}.png`;
