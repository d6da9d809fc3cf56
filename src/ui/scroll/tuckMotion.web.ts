/** Here the library would animate on the page's own thread, just when a list needs it. The browser does it beside. */
export const tuckMotion = {
  slide: (x: number) => x,
  fade: (opacity: number) => opacity,
  styles: {
    on: { transition: 'transform 400ms ease-out, opacity 300ms' },
    off: { transition: 'none' },
  },
};
