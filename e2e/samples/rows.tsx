/*
 * Shows the rows and cards that lists are made of, in their different states and with fixed data.
 * Only the swipeable rows have behaviour of their own here: they can be deleted, and opening one
 * closes the one opened before. The cards are variants of a few base records, made by spreading
 * and overriding, and their presses end in the same toast.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { toast } from '#/core/toast';
import { ActivityNoticeCard } from '#/ui/lists/ActivityNoticeCard';
import { AppleStyleSwipeableRow, type SwipeableHandle } from '#/ui/lists/AppleStyleSwipeableRow';
import { CaseItem } from '#/ui/lists/CaseItem';
import { LoadingEnd } from '#/ui/lists/LoadingEnd';
import { MessageNoticeCard } from '#/ui/lists/MessageNoticeCard';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Case } from './parts/Case';

/**
 * Given to the message cards and the activity cards alike, and long enough to take several lines
 * on a phone.
 */
const LONG =
  '本次讲座邀请了曼彻斯特大学的招生官，为你讲解今年的申请要求、语言成绩与奖学金政策，并现场回答提问。名额有限，请提前报名，错过的同学可以在讲座结束后的第二天观看回放。';
/**
 * The base of both kinds of notice card, so a change here shows in the message samples too.
 */
const activity = {
  time_notice: '2024-05-12 10:30',
  title_notice: '英国名校招生官面对面：如何准备一份出色的申请材料',
  content_notice: LONG,
  msg_img: contentUrl('670x290/activity.png'),
  is_new: true,
};
/**
 * The overrides follow the spread and so win: another title and no picture. Time, content and
 * is_new stay those of the activity; one of the samples turns is_new off again.
 */
const message = { ...activity, title_notice: '申请进度更新', msg_img: undefined };
/**
 * Has no cmajr_news. The first CaseItem adds it and the second takes the record as it is, which
 * shows the row with and without it.
 */
const news = {
  title_news: '曼彻斯特大学 金融学硕士录取',
  cuniv_news: '武汉大学',
  detail_news: 'GPA 86，雅思 7.0',
  logo_univ: contentUrl('univ/100x100/manchester.png'),
  univrank_news: 'QS排名 第34名',
  time_news: '3天前',
};

export function Sample() {
  const [rows, setRows] = useState(['地址一', '地址二', '地址三']);
  // Holds the handle of the row opened last. A ref is enough, since nothing drawn depends on it.
  const open = useRef<SwipeableHandle>(null);
  const pressed = () => toast.info('已点击');

  // The two swipe callbacks work as a pair. With 地址一 open, swiping 地址二 first closes the stored
  // handle, then stores its own once its right side is open. At the first swipe the ref is still
  // null and the optional call does nothing.
  return (
    <Page title="列表行">
      <ScrollView style={{ backgroundColor: colors.page }}>
        <Case name="AppleStyleSwipeableRow">
          {rows.map((row) => (
            <AppleStyleSwipeableRow
              key={row}
              onSwipeableWillOpen={() => open.current?.close()}
              onSwipeableRightOpen={(handle) => {
                open.current = handle;
              }}
              rightMenu={[
                { text: '编辑', color: colors.brand, onPress: pressed },
                {
                  text: '删除',
                  color: colors.danger,
                  // The updater filters the newest list, so two deletions in quick succession both
                  // hold. The text is what tells rows apart, here and as the React key, so the
                  // addresses must differ: deleting 地址二 leaves 地址一 and 地址三.
                  onPress: () => setRows((all) => all.filter((one) => one !== row)),
                },
              ]}
            >
              <Text style={styles.row}>{row}</Text>
            </AppleStyleSwipeableRow>
          ))}
        </Case>
        <Case name="LoadingEnd: 首次加载, 加载更多, 到底">
          <LoadingEnd loading text={0} />
          <LoadingEnd loading text={20} />
          <LoadingEnd end endText="仅保存30天浏览记录" />
        </Case>
        <Case name="CaseItem">
          <CaseItem data={{ ...news, cmajr_news: '金融学' }} onPress={pressed} />
          <CaseItem data={news} onPress={pressed} />
        </Case>
        <Case name="MessageNoticeCard: 可打开, 全文">
          <MessageNoticeCard news={{ ...message, msg_type: 2 }} onPress={pressed} />
          <MessageNoticeCard news={{ ...message, msg_type: 1, is_new: false }} onPress={pressed} />
        </Case>
        <Case name="ActivityNoticeCard: 新, 已结束">
          <ActivityNoticeCard news={activity} onPress={pressed} />
          <ActivityNoticeCard news={{ ...activity, is_expire: 1 }} onPress={pressed} />
        </Case>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, lineHeight: 60, backgroundColor: colors.white },
});
