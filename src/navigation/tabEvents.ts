/** What a guide points at, in points of the window. */
export type GuideTargetFrame = Record<'x' | 'y' | 'width' | 'height' | 'radius', number>;

declare module '#/core/state/events' {
  /** What the five tabs tell each other. */
  interface AppEvents {
    /** The recommendations are on their way, or rest. What floats over them makes room. */
    home_scroll_state: { scrolling: boolean };
    /** The updates go to their top and load anew. */
    homeFollowRefrsh: undefined;
    /** Where the case square's same-school tab stands, and the first of its cases. */
    caseSquareSameSchoolGuideTabLayout: GuideTargetFrame;
    caseSquareSameSchoolGuideTargetLayout: GuideTargetFrame;
    /** The case square has laid out what its guide points at. */
    caseSquareSameSchoolGuideReady: undefined;
    caseSquareSameSchoolGuideTargetPress: undefined;
    /** The discover tab comes near its end, or is pulled down: the shown articles load. */
    scrollToEnd: undefined;
    articleBoxRefresh: undefined;
    /** What the me tab shows of the student has changed. */
    RefreshMe: undefined;
  }
}
