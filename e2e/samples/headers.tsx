/*
 * Lays out variants of two header components in one scrolling list, under a further HeaderV2 that
 * is placed over the page. That one gets the scroll offset through a shared value; the headers
 * inside the list are given none and scroll along with the content. Two of them share a single
 * follow state, so pressing follow in one changes both. The unread count takes a different route,
 * through userStore, and isn't passed to any header as a prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { CustomHeader } from '#/ui/page/CustomHeader';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * One object serves every header here that offers sharing through `shareOption`.
 */
const share = { shareTitle: '曼彻斯特大学', shareText: '录取数据与案例' };
/**
 * Goes only to the header over the page; those in the list are shown without page info.
 */
const pageInfo = { page: PageNames.NewUniv, f_related_id: 5 };
const banner = contentUrl('750x176/banner.png');
/**
 * Paired with barStyle "light-content" wherever it is used, because light status bar text needs a
 * dark ground to be readable.
 */
const DARK_GROUND = { backgroundColor: '#1E3A6E' };

/** All headers, below one that follows the page. */
export function Sample() {
  // A shared value keeps its identity between renders and can change without causing one, so the
  // header can follow the scroll frame by frame.
  const scrollY = useSharedValue(0);
  // A worklet on the UI thread that copies the vertical offset and does nothing else. It is
  // attached to the Animated.ScrollView, since a plain ScrollView can't take this kind of handler.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });
  const [isFollowed, setFollowed] = useState(false);
  // Toggles from the latest state and not from the value of this render, so two quick presses end
  // where they began.
  const follow = () => setFollowed((before) => !before);

  return (
    <View style={styles.page}>
      <HeaderV2
        title="曼彻斯特大学"
        style={styles.over}
        scrollY={scrollY}
        withSearch
        shareOption={share}
        pageInfo={pageInfo}
      />
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
        <View style={styles.cover}>
          <Text style={styles.coverText}>The University of Manchester</Text>
        </View>
        <Case name="HeaderV2">
          <HeaderV2 title="院校排名" />
          <HeaderV2 title="英澳院校申请要求说明以及更多的内容" withSearch shareOption={share} />
          <HeaderV2 title="专业对比" left withClose onPressPk={() => toast.info('对比')} />
          <HeaderV2 title="设置" hiddenRight />
          <HeaderV2
            title="伦敦大学学院计算机科学"
            left
            hasFollow
            collect={isFollowed}
            onPressFollow={follow}
            withSearch
            shareOption={share}
          />
          <HeaderV2
            title="雅思口语"
            barStyle="light-content"
            style={DARK_GROUND}
            hasFollow
            collect={isFollowed}
            onPressFollow={follow}
            onPressPk={() => toast.info('对比')}
            shareOption={share}
            showWxIcon
            onlyWxProgram
          />
          <HeaderV2 title="导师详情" backgroundImage={banner} shareOption={share} />
          <Button
            label="未读消息"
            onPress={() => {
              // Looked up at the press, so the component itself reads no store while it renders.
              const { userStore } = stores;
              // Alternates between no messages and three: 0 is falsy and becomes 3, and any other
              // count goes back to 0.
              userStore.new_badge = userStore.new_badge ? 0 : 3;
            }}
          />
        </Case>
        <Case name="CustomHeader">
          <CustomHeader title="消息中心" withCleanMsg onPressCleanMsg={() => toast.info('已读')} />
          <CustomHeader title="编辑地址" rightBtn="保存" onPressRight={() => toast.info('保存')} />
          <CustomHeader title="申请日历" withShare onPressRight={() => toast.info('分享')} />
          <CustomHeader title="浏览记录" withClose barStyle="light-content" style={DARK_GROUND} />
          <CustomHeader title="满意度反馈" backgroundImage={banner} withShare />
        </Case>
        <View style={styles.rest} />
      </Animated.ScrollView>
    </View>
  );
}

/**
 * `over` takes the first header out of the layout, so the scroll view begins at the top of the
 * page and the cover lies beneath that header. The cover is 200 high and has left the screen at an
 * offset of 200. `rest` adds 600 of empty height, which leaves room to scroll past the last case.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  over: { position: 'absolute', top: 0, left: 0 },
  cover: { height: 200, justifyContent: 'flex-end', padding: 20, backgroundColor: '#24407A' },
  coverText: { fontSize: 20, color: 'white' },
  rest: { height: 600 },
});
