import type { Ref } from 'react';

/** The two entries of the menu that `saveFollowShadowInfo` has opened. */
export type FollowHandle = {
  onUnfollow(): void;
  onFollowNoLike(): void;
};

/** What a page that holds the feed tells it and hears of it. */
export type FollowProps = {
  ref?: Ref<FollowHandle>;
  hasHeader?: boolean;
  /** The home tab's page: 1 is this one. */
  selectId?: number;
  /** Opens the menu of the item at this height of the screen. Without it the cards have no arrow. */
  saveFollowShadowInfo?: (y: number) => void;
  setShowShadow?: (isShown: boolean) => void;
  setIsScrolling?: (isScrolling: boolean) => void;
  /** Notifications are offered. */
  showPushOpen?: boolean;
  /** An arrow leads back to the top. */
  setShowFollowArrayup?: (isShown: boolean) => void;
  setCurrentData?: (figures: { scroll_top: number; content_height: number }) => void;
};
