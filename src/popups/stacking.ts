/** What lies over layers that were opened later, by its `zIndex`. */
export const stacking = { launchAd: 1, appUpdate: 2, debugButton: 3 } as const;
