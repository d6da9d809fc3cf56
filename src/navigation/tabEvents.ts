declare module '#/core/events' {
  /** What the five tabs tell each other. */
  interface AppEvents {
    /** The recommendations are on their way, or rest. What floats over them makes room. */
    home_scroll_state: { scrolling: boolean };
    /** The updates go to their top and load anew. */
    homeFollowRefrsh: undefined;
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

export {};
