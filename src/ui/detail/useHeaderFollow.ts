import { useRef, useState } from 'react';
import type { DetailFooterHandle } from './DetailFooter';

/** Ties the header's follow button to the `DetailFooter`, which does the following: each gets its part. */
export function useHeaderFollow() {
  const ref = useRef<DetailFooterHandle>(null);
  const [collect, upDateCollectionStatus] = useState(false);
  return {
    isFollowed: collect,
    header: { collect, onPressFollow: () => ref.current?.likeIt('头部') },
    footer: { ref, collect, upDateCollectionStatus },
  };
}
