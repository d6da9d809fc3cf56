/*
 * Shows lectures in a strip that snaps card by card and leads to the full list by a button or a
 * pull past its end. Two states decide what plays: `current`, set when the strip settles, and
 * `isInView`, set when the page rests or the strip is used. Two refs carry what the scroll
 * handlers need between events without drawing anew.
 */
import { useFocusEffect } from '@react-navigation/native';
import { use, useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SectionContext } from '#/ui/detail/SectionContext';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { NewVideoItem } from '#/ui/video/NewVideoItem';
import { isStripInView, LECTURE_STEP, lectureAt } from './lectureRules';
import type { Lecture } from './records';
import { usePullPastEnd } from './usePullPastEnd';

type Props = {
  lectures: readonly Lecture[];
  /** How many the server has, and the address of their list. */
  count?: number | null;
  allAddress: string;
  postAnalyticsData: PostRecord;
};

/**
 * The button and the pull need a `count` of at least 5.
 */
const FEW = 4;

/** The section 视频讲座. One card plays its first seconds, and only while the section is in view. */
export function LectureStrip({ lectures, count, allAddress, postAnalyticsData }: Props) {
  const [current, setCurrent] = useState(0);
  const [isInView, setInView] = useState(false);
  const section = use(SectionContext);
  useFocusEffect(
    useCallback(() => {
      // Outside a `SectionContext` there is nothing to subscribe to, so `stop` may be undefined.
      const stop = section?.onRest((offset) => setInView(isStripInView(offset, section.top())));
      return () => {
        // Losing focus ends the subscription and pauses all cards, so nothing plays on under
        // another screen.
        stop?.();
        setInView(false);
      };
    }, [section]),
  );

  // Scroll events come too often for state; the offset is read only once the strip settles.
  const offset = useRef(0);
  // Set by `leave` and cleared by the next drag, so settling after a departure doesn't start a
  // video again.
  const hasLeft = useRef(false);
  const { phases } = useScrollPhases({
    onDragBegin() {
      hasLeft.current = false;
    },
    onSettled() {
      // An offset of 199.6 is rounded to 200 and gives card 1.
      setCurrent(lectureAt(offset.current));
      // A pull that opened the list springs back under it.
      if (!hasLeft.current) setInView(true);
    },
  });

  // A missing count is taken as 0, so neither way to the full list exists then.
  const hasMore = (count ?? 0) > FEW;
  const isPulledPastEnd = usePullPastEnd(30);
  const leave = (address: string) => {
    hasLeft.current = true;
    newRouteTo(address);
  };
  const openAll = () => {
    postAnalyticsData({ button_id: ClickTypes.MoreVideo });
    leave(allAddress);
  };
  const open = ({ id, url }: Lecture) => {
    postAnalyticsData({ button_id: ClickTypes.ArticleDetail, related_id: id });
    leave(url);
  };

  return (
    <SectionBox title="视频讲座">
      <SnapStrip
        {...phases}
        interval={LECTURE_STEP}
        disableIntervalMomentum
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Stored before the pull is tested, so `onSettled` finds the newest offset. One pull
          // sends many events past the end; the pause inside `isPulledPastEnd` keeps them from
          // opening the list repeatedly.
          offset.current = nativeEvent.contentOffset.x;
          if (hasMore && isPulledPastEnd(nativeEvent)) openAll();
        }}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {lectures.map((lecture, index) => (
          <NewVideoItem
            key={lecture.id}
            data={lecture}
            paused={!isInView || index !== current}
            onPress={() => open(lecture)}
          />
        ))}
      </SnapStrip>
      {hasMore && <SeeAllButton label="查看全部视频讲座 " onPress={openAll} />}
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -PD_14 },
  // The last card brings a gap of its own.
  cards: { paddingLeft: PD_14, paddingRight: 2 },
});
