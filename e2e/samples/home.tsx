/*
 * Shows the home page's blocks above two columns of waterfall cards, with two floating blocks over
 * the scroll view. The cards come from fixed records that build on one another by spreading, so
 * that missing fields can be tried one group at a time. The buttons act through different
 * channels: local state, the stores, the event bus and app storage. Where storage is involved the
 * order matters: the entry is changed first, and the block concerned is mounted or remounted only
 * when that has finished.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { clock } from '#/core/clock';
import { contentUrl } from '#/core/contentUrl';
import { events } from '#/core/events';
import { HEIGHT_NAVBAR, PD_14 } from '#/core/layout';
import { appStorage } from '#/core/storage/appStorage';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { Advertise } from '#/features/home/blocks/Advertise';
import { FixedWenjuan } from '#/features/home/blocks/FixedWenjuan';
import { SignInBubble } from '#/features/home/blocks/SignInBubble';
import { StudyAbroadNews } from '#/features/home/blocks/StudyAbroadNews';
import { StudyNews } from '#/features/home/blocks/StudyNews';
import { WaterFlowCard } from '#/features/home/cards/WaterFlowCard';
import type { WaterfallAd } from '#/features/home/cards/WaterfallAd';
import { FixedKefuIcon } from '#/ui/floating/FixedKefuIcon';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from './parts/Button';

/**
 * Returns an array because `pic_list` holds several pictures: ('campus', 'x') becomes one address,
 * built from campus/600x640/x.png.
 */
const picture = (kind: string, name: string) => [contentUrl(`${kind}/600x640/${name}.png`)];
/**
 * Unlike `picture`, gives a bare string, as `school_emblem` takes a single address.
 */
const emblem = (name: string) => contentUrl(`emblem/200x200/${name}.png`);

/**
 * The base of the other school records. A field changed here also changes `programme`, `offer` and
 * the variants in COLUMNS, unless they override it.
 */
const school: WaterfallItem = {
  obj_type: '1',
  id: 1,
  pic_list: picture('campus', '伦敦大学学院 1'),
  title_text: '建筑和教育专业稳居世界前三，离大英博物馆只有十分钟',
  area_text: '英国·伦敦',
  qs: 9,
  school_name: '伦敦大学学院',
  school_emblem: emblem('UCL'),
  view_count: '3.2万',
};
/**
 * Fields after the spread win and the rest come from `school`, so this card also carries qs 9. Its
 * obj_type is a number where the other records have strings, which covers both forms that the type
 * allows.
 */
const programme: WaterfallItem = {
  ...school,
  obj_type: 2,
  id: 12,
  pic_list: picture('campus', '伊利诺伊大学厄巴纳-香槟分校 12'),
  title_text: '一年读完金融工程，明年就能参加秋招',
  area_text: '美国·厄巴纳-香槟',
  school_name: '伊利诺伊大学厄巴纳-香槟分校',
  school_emblem: emblem('UIUC'),
  major_cname_abbr: '金融工程',
  edu_year: '1.5年',
  fee_text: '约44.2万元/年',
  view_count: 860,
};
/**
 * Keeps the school's name, emblem, area and view count from `school`; only the type, id, pictures,
 * texts and the student's background are its own.
 */
const offer: WaterfallItem = {
  ...school,
  obj_type: '3',
  id: 30,
  pic_list: picture('letter', 'UCL 30'),
  name: '双非金融学拿下伦敦大学学院金融学硕士',
  title_text: '没有海外交流也能录，关键是这段券商实习',
  college_name: '浙江工商大学',
  gpa: '均分88.6',
};
/**
 * Shares no base with the school records: it has a type of its own, and its picture and title sit
 * in `img` and `title_adv`.
 */
const ad: WaterfallAd = {
  obj_type: 'ad',
  id: 3101,
  img: contentUrl('ads/3101.png'),
  url: 'yasi',
  title_adv: '雅思口语免费练',
};

/** Everything that the server may leave out. */
const bare = { qs: undefined, edu_year: '', college_name: '', gpa: '', pic_list: [] };

/**
 * Spread order decides what is blank: `bare` comes after the record to empty its fields, and a
 * title after `bare` is kept. Rendering numbers the cards across the columns as 2 * index +
 * column, so the first cards get 0 and 1 and the last get 10 and 11. That works for two columns
 * only; in a third, the first card would be 2, which the second card on the left already has.
 */
const COLUMNS: readonly (readonly (WaterfallItem | WaterfallAd)[])[] = [
  [
    ad,
    programme,
    offer,
    { ...school, ...bare, title_text: '没有照片和排名' },
    { ...offer, college_name: '' },
    { obj_type: '1', pic_list: [], title_text: '为你推荐的院校' },
  ],
  [
    school,
    offer,
    { ...programme, school_name: '牛津大学', major_cname_abbr: '计算机', edu_year: '' },
    { ...programme, ...bare, fee_text: '', title_text: '没有照片、时长和学费' },
    { ...offer, ...bare, name: '牛津大学 法学硕士' },
    { ...school, title_text: '短标题' },
  ],
];

/**
 * Prepares the state for the sign-in bubble. The caller must wait for the promise before mounting
 * it, so that both the storage and the store are ready.
 */
async function showBubble() {
  const { info } = stores.userStore;
  // The key ends in the guest's id, so other guests' entries stay. Without user info or an id it
  // ends right after the prefix.
  await appStorage.removeItem(`signinBubbleLastShownDate${info?.id_guest ?? ''}`);
  // Code after an await no longer belongs to an action that may have been open at the call, so the
  // store is changed in one of its own.
  runInAction(() => {
    stores.userStore.today_tips = '连续签到3天，今天再领20积分';
  });
}

/** The next day's topic, as the student finds it after opening the app anew. */
async function nextDay() {
  const { value } = await appStorage.getItem('topicAdIdx');
  // Object(value) turns a missing entry into an empty object, so the spread works on the first run
  // too. The other stored fields stay as they were and only `day` is replaced.
  await appStorage.setItem('topicAdIdx', { ...Object(value), day: '20260101' });
}

/**
 * Builds a handler, so calling it during render is harmless: the event goes out at the press.
 */
const scroll = (scrolling: boolean) => () => events.emit('home_scroll_state', { scrolling });

/** The home page's cards and blocks in all their states. */
export function Sample() {
  // Serves as Advertise's key. A new number makes React drop the block and mount another, which
  // starts afresh after the stored day has changed.
  const [mount, setMount] = useState(0);
  const [hasBubble, setHasBubble] = useState(false);
  // Passed to all cards alike. The button computes 1 - showType, which swaps 1 and 0.
  const [showType, setShowType] = useState(1);
  const again = () => setMount((last) => last + 1);

  return (
    <Page title="首页">
      <ScrollView style={styles.page}>
        <View style={styles.buttons}>
          <Button
            label="签到气泡"
            onPress={() => {
              // Hides a bubble from an earlier press. If it stayed mounted, setting true again
              // would change nothing and no new bubble would start.
              setHasBubble(false);
              // Runs only after the storage and the store are done; if the removal fails, the
              // bubble stays hidden.
              void showBubble().then(() => setHasBubble(true));
            }}
          />
          <Button label="下一天" onPress={() => void nextDay().then(again)} />
          <Button label="首页数据" onPress={() => void stores.homeStore.init(true)} />
          <Button label="没有页脚" onPress={() => setShowType(1 - showType)} />
          <Button label="滚动" onPress={scroll(true)} />
          <Button label="停止" onPress={scroll(false)} />
          <Button
            label="新消息"
            onPress={() =>
              runInAction(() => {
                // Reads and writes inside one action, so each press adds exactly one to the
                // current count.
                stores.appStore.chatMessageNum += 1;
              })
            }
          />
        </View>
        <View style={styles.header}>
          <View style={styles.icon}>{hasBubble && <SignInBubble />}</View>
        </View>
        <StudyNews />
        <Advertise key={mount} />
        <StudyAbroadNews />
        <Text style={styles.heading}>相关推荐</Text>
        <View style={styles.columns}>
          {COLUMNS.map((cards, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay where they are
            <View key={column} style={styles.column}>
              {cards.map((data, index) => (
                <WaterFlowCard
                  // biome-ignore lint/suspicious/noArrayIndexKey: so do the cards
                  key={index}
                  data={data}
                  columnIndex={column}
                  caseIndex={2 * index + column}
                  show_type={showType}
                  onAdClick={() => toast.info('广告')}
                />
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      <FixedKefuIcon text="留学咨询" showNum onClick={() => toast.info('咨询')} />
      <FixedWenjuan
        isScrolling={false}
        bottom={258}
        onClick={() => toast.info('问卷')}
        onClose={() => toast.info(`关闭 ${clock.now()}`)}
      />
    </Page>
  );
}

/**
 * The header's zIndex lifts it over the blocks that follow, which matters for a bubble reaching
 * beyond its 35 by 35 box.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: PD_14, backgroundColor: colors.page },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  header: { zIndex: 1, height: HEIGHT_NAVBAR, alignItems: 'flex-end' },
  icon: { width: 35, height: 35, right: 34, borderRadius: 18, backgroundColor: colors.brandSoft },
  heading: { marginTop: 18, marginBottom: 10, fontSize: 16, fontWeight: '600' },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
});
