/** On phones the animation library moves the bar in step with its list. */
export const useContentMotion = (..._: unknown[]) => {};
