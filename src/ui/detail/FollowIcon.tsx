import type { CollectionType } from './CollectionType';
import { FooterIcon } from './FooterIcon';
import { isFollowType } from './followRules';

const FACES = {
  follow: {
    off: { label: '关注', icon: 'orv-app/univ/icon-bottom-like.png?t=2' },
    on: { label: '已关注', icon: 'orv-app/univ/icon-bottom-activce-like.png?t=2' },
  },
  collect: {
    off: { label: '收藏', icon: 'orv-app/univ/icon-uncollection.png' },
    on: { label: '已收藏', icon: 'orv-app/univ/icon-collection.png' },
  },
};

type Props = { type: CollectionType; isFollowed: boolean; onPress: () => void };

export function FollowIcon({ type, isFollowed, onPress }: Props) {
  const { on, off } = FACES[isFollowType(type) ? 'follow' : 'collect'];
  return <FooterIcon {...(isFollowed ? on : off)} onPress={onPress} />;
}
