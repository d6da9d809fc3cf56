import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import type { usePostAnalysisData } from '#/api/analytics';
import { EmptyView } from '#/ui/page/EmptyView';

export type FollowHandle = {
  /** Asks whether to unfollow what the open menu belongs to. */
  onUnfollow(): void;
  onFollowNoLike(): void;
};

/** All that the home tab tells the updates of what a student follows. */
export type FollowProps = {
  ref: Ref<FollowHandle>;
  hasHeader: boolean;
  /** The home tab's page: 1 is this one. */
  selectId: number;
  /** Opens the menu of the item at this height of the screen. */
  saveFollowShadowInfo: (y: number) => void;
  setShowShadow: (isShown: boolean) => void;
  setIsScrolling: (isScrolling: boolean) => void;
  /** Notifications are offered. */
  showPushOpen: boolean;
  /** An arrow leads back to the top. */
  setShowFollowArrayup: (isShown: boolean) => void;
  setCurrentData: ReturnType<typeof usePostAnalysisData>['setCurrentRef'];
};

function Unbuilt({ ref }: FollowProps) {
  useImperativeHandle(ref, () => ({ onUnfollow() {}, onFollowNoLike() {} }));
  return <EmptyView title="页面建设中" />;
}

/** The bundle for the browser tests has a sample in its place, which uses all that it gets. */
export const Follow: ComponentType<FollowProps> =
  process.env.EXPO_PUBLIC_SAMPLES === '1'
    ? require('../../../../e2e/samples/follow').Sample
    : Unbuilt;
