/** Pages can change neither. */
export const levelSwipes = (_videoHeight: number) => ({});
