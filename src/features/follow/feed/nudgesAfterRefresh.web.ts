/** Here a pull begins only at the very top. */
export const nudgesAfterRefresh: boolean = false;
