/** The browser's reporter follows pages and touches by itself. */
export const crashTracing = {
  watchNavigation(_container: unknown) {},
  watchRoot: <Root>(App: Root) => App,
};
