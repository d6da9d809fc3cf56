/**
 * A drawing 400 high, around the middle at x = 200. How much of its sides is seen depends on the picture's
 * shape: nothing that matters lies outside 70 to 330, and the ground goes on to both sides.
 */
export type Drawing = (name: string) => string;

export const ground = (fill: string) => `<rect x="-300" width="1000" height="400" fill="${fill}"/>`;
