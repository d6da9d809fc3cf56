/*
 * Assembles a detail page from a header, scrolling content and the footer, bars, menu and popups
 * around it, with buttons that bring about their states. The chosen kind picks an entry of BARS,
 * which is spread into the footer and whose cid also selects the rows of the "more" menu. The
 * follow state is kept here: the header asks the footer to act through a ref, the footer reports
 * back through setFollowed, and both are drawn from the result. Other buttons write to shared
 * stores or globals instead of passing props.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { contentUrl } from '#/core/contentUrl';
import { events } from '#/core/events';
import { globals } from '#/core/globals';
import { WIDTH } from '#/core/layout';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { GuidePopup } from '#/popups/guides/GuidePopup';
import { Popup } from '#/popups/prompts/feedback/Popup';
import { RatingModal } from '#/popups/prompts/rating/RatingModal';
import { CommonMore } from '#/ui/detail/CommonMore';
import { DetailFooter, type DetailFooterHandle } from '#/ui/detail/DetailFooter';
import { FooterConsultantAB } from '#/ui/detail/FooterConsultantAB';
import { GuestLoginTips } from '#/ui/detail/GuestLoginTips';
import { GuideBar } from '#/ui/detail/GuideBar';
import type { QuickRow } from '#/ui/detail/QuickTile';
import { UnreadBadge } from '#/ui/detail/UnreadBadge';
import { useModalLock } from '#/ui/layers/useModalLock';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const ADVISER = {
  id: 2,
  ava: contentUrl('people/200x200/陆景行.png'),
  name: '陆景行',
  level: '资深',
  position: '申请规划老师',
  talk_number: 1836,
};
const inUk = { isShow: true, country_id: 7 };
const goClue = (isPortrait: boolean) => toast.info(isPortrait ? '顾问头像' : '加微信');

/**
 * Each entry is a set of DetailFooter props. The last three differ in their advisers: one person,
 * the same person under id 16800, and an empty list. as const keeps the literal values and makes
 * the lists read-only.
 */
const BARS = {
  院校: { cid: 7, collectType: 1, chatInfo: inUk },
  专业: { cid: 46, collectType: 2, chatInfo: { isShow: true, country_id: 14 } },
  录取报告: { cid: 5, collectType: 10 },
  一个按钮: { cid: 3, collectType: 7, special: '立即报名', onPress: () => toast.info('报名') },
  顾问: { cid: 7, collectType: 1, isAbTest: true, adviseDatas: [ADVISER], gotoClue: goClue },
  值班顾问: {
    cid: 7,
    collectType: 1,
    isAbTest: true,
    adviseDatas: [{ ...ADVISER, id: 16800 }],
  },
  没有顾问: { cid: 7, collectType: 1, isAbTest: true, adviseDatas: [] },
} as const;

const GUIDES = ['major', 'case', 'plan'];
/**
 * The keys are the menu's tab numbers, and openMore sends the same number as type when it asks for
 * the history. They are functions, so a request goes out only when a tab is opened.
 */
const LISTS = {
  1: (id: number) => api.univRelatedlist<Rows>({ id, page_size: 6 }),
  2: (id: number) => api.majorRelatedMajors<Rows>({ is_detail: 1, id, page_size: 10 }),
  3: (id: number) => api.caseRelatelist<Rows>({ id, page_size: 20 }),
};
/**
 * Describes the response body, whose rows lie in a data field of their own. That is why openMore
 * reads near.data?.data.
 */
type Rows = { data?: QuickRow[] };

/** A detail page with all that lies over and under its content. */
export function Sample() {
  const scrollY = useSharedValue(0);
  // Reanimated runs this handler on the UI thread. Writing to a shared value doesn't render Sample
  // again, so GuideBar can follow the scroll position without a render for each event.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });
  const { postAnalyticsData } = usePostAnalysisData(PageNames.NewUniv, 7);
  // Passed to Popup as active, so the popup is no longer active once another screen has the focus.
  const isFocused = useIsFocused();
  // useState keeps the value of the first render. RatingModal therefore stays mounted if the
  // store's flag is cleared while it is showing, and does not appear if the flag is set later.
  const [isRatingDue] = useState(stores.userStore.RatingModalVisible);
  const footer = useRef<DetailFooterHandle>(null);
  const [kind, setKind] = useState<keyof typeof BARS>('院校');
  const [isFollowed, setFollowed] = useState(false);
  // kind is also the footer's key, so another choice mounts a new DetailFooter and the ref moves
  // to it. isFollowed belongs to Sample and survives the change.
  const bar = BARS[kind];

  const [tab, setTab] = useState<1 | 2 | 3>(1);
  const [isMoreOpen, setMoreOpen] = useState(false);
  // 空的更多 opens the menu without going through openMore, so it shows these lists as they stand:
  // empty until another button has loaded some.
  const [lists, setLists] = useState<{ near: QuickRow[]; history: QuickRow[] }>({
    near: [],
    history: [],
  });
  useModalLock('univ-more-menu', isMoreOpen);
  // Opens or closes the menu, or moves it to another tab. Without a type it stays on the current
  // tab, as when the header opens it. The two requests run one after the other and the menu
  // becomes visible only after both, so it opens with its rows in place; if one throws, visibility
  // stays as it was. Closing sends no request and keeps the lists.
  const openMore = async (isOpen: boolean, type = tab) => {
    setTab(type);
    if (isOpen) {
      const near = await LISTS[type](bar.cid);
      const history = await api.getMajorHistoryList<Rows>({ is_detail: 1, type });
      setLists({ near: near.data?.data ?? [], history: history.data?.data ?? [] });
    }
    setMoreOpen(isOpen);
  };

  // Object.assign writes the keys in order, so guideType is already set by the time showGuideBar
  // turns true. In the reverse order, something reacting to the bar could still find the previous
  // type.
  const guide = (type: string) => {
    Object.assign(stores.userStore, { guideType: type, showGuideBar: true });
  };
  const changeGroup = () => {
    // Set before the event is emitted, so a listener that reads globals finds the same group as
    // the event carries. Any value but "b" turns into "b".
    globals.AB_TEST = globals.AB_TEST === 'b' ? 'a' : 'b';
    events.emit('debugAbTestChanged', globals.AB_TEST);
  };

  return (
    <View style={styles.page}>
      <HeaderV2
        title="曼彻斯特大学"
        left
        hasFollow
        collect={isFollowed}
        onPressFollow={() => footer.current?.likeIt('头部')}
        onPressMore={() => openMore(true)}
      />
      <View style={styles.page}>
        <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
          <Case name="DetailFooter">
            <View style={styles.row}>
              {(Object.keys(BARS) as (keyof typeof BARS)[]).map((name) => (
                <Button key={name} label={name} onPress={() => setKind(name)} />
              ))}
              <Button label="成功提示" onPress={() => footer.current?.follow()} />
              <Button
                label="A/B 专家"
                onPress={() => {
                  const { appStore } = stores;
                  // Copies the other test groups into a new object and sets only adviser_seek;
                  // assigning an object with that field alone would lose them.
                  appStore.abtest = { ...appStore.abtest, adviser_seek: 'b' };
                }}
              />
            </View>
          </Case>
          <Case name="CommonMore">
            <View style={styles.row}>
              <Button label="院校更多" onPress={() => openMore(true, 1)} />
              <Button label="专业更多" onPress={() => openMore(true, 2)} />
              <Button label="案例更多" onPress={() => openMore(true, 3)} />
              <Button label="空的更多" onPress={() => setMoreOpen(true)} />
            </View>
          </Case>
          <Case name="UnreadBadge, GuestLoginTips, GuideBar">
            <View style={styles.row}>
              {([7, 10, '10+'] as const).map((count) => (
                <Button
                  key={count}
                  label={`消息${count}`}
                  onPress={() => {
                    // The badge takes the count as it is, number or text, while chatMessageNum
                    // gets a number. parseInt stops at the plus sign and reads "10+" as 10, where
                    // Number would give NaN.
                    stores.userStore.setNewBadge(count);
                    stores.appStore.chatMessageNum = Number.parseInt(String(count), 10);
                  }}
                />
              ))}
              <View style={styles.icon}>
                <UnreadBadge />
              </View>
              <Button label="换A/B组" onPress={changeGroup} />
              {GUIDES.map((type) => (
                <Button key={type} label={type} onPress={() => guide(type)} />
              ))}
            </View>
          </Case>
          <Case name="FooterConsultantAB">
            <View>
              <CacheImage
                source={{ uri: contentUrl('campus/750x420/曼彻斯特大学.png') }}
                style={styles.picture}
              />
              <View style={styles.over}>
                <FooterConsultantAB
                  data={ADVISER}
                  variant="overlay"
                  handleGoAdviser={() => goClue(true)}
                  handleLeftAction={() => toast.info('约专家')}
                  handleGoClue={() => goClue(false)}
                />
              </View>
            </View>
          </Case>
          <View style={styles.long} />
        </Animated.ScrollView>
        <GuestLoginTips />
      </View>
      <GuideBar scrollY={scrollY} pageInfo={{ page: PageNames.NewUniv, f_related_id: 7 }} />
      <DetailFooter
        key={kind}
        ref={footer}
        {...bar}
        collect={isFollowed}
        upDateCollectionStatus={setFollowed}
        pageData={{ pageId: PageNames.NewUniv, f_related_id: bar.cid }}
      />
      <CommonMore
        visible={isMoreOpen}
        onpenMore={openMore}
        postAnalyticsData={postAnalyticsData}
        tab={tab}
        id={bar.cid}
        historyDatas={lists.history}
        nearDatas={lists.near}
      />
      <GuidePopup isCollect={isFollowed} postAnalyticsData={postAnalyticsData} right={84} />
      <Popup type="case" showPopup active={isFocused} postAnalyticsData={postAnalyticsData} />
      {isRatingDue && <RatingModal postAnalyticsData={postAnalyticsData} />}
    </View>
  );
}

/**
 * The picture's height follows from its 750x420 source: 420 / 750 = 0.56 of the width, so it fits
 * without cropping. The blank 1200 of long gives the page enough height to scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  icon: { width: 28, height: 28, margin: 10, borderRadius: 8, backgroundColor: '#EAF1FF' },
  picture: { width: WIDTH, height: WIDTH * 0.56 },
  over: { position: 'absolute', bottom: 0, backgroundColor: '#00000066' },
  long: { height: 1200 },
});
