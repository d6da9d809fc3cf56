/*
 * Triggers the app's messages and missions the way other code would: through pushStore, appStore
 * and a flag in userStore. Those pop-ups are not rendered here. The adviser card is, and it is
 * controlled in two ways at once: props decide its type, its texts and whether it is active, while
 * opening is a call through a ref. The tables of messages and pages supply both the buttons and
 * their payloads, so a new entry gets its button without further code.
 */
import { runInAction } from 'mobx';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import {
  MarketingSlideUp,
  type MarketingSlideUpHandle,
} from '#/popups/missions/marketing/MarketingSlideUp';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * The key is the button's label and the value goes to pushMessage unchanged. The entries differ in
 * what they leave blank: the first has neither title nor text, the last has text alone, and only
 * the second carries `extra`.
 */
const MESSAGES = {
  客服消息: { type: 'CHAT', title: '', descript: '' },
  网页消息: {
    type: 'HTML',
    title: '曼彻斯特大学更新了录取要求',
    descript: '金融学硕士的均分要求调整为85分，快来看看是否影响你的申请｜戳我查看>>',
    extra: 'univ?id=7',
  },
  没有标题: { type: 'TEXT', title: '', descript: '你完成了今天的打卡，获得20积分｜戳我查看>>' },
};

/**
 * Keyed by button label like MESSAGES. `as const` keeps each `type` a literal such as 'univ',
 * where a plain object would widen it to string. The second entry has no logo and the last nothing
 * but its type.
 */
const PAGES = {
  院校: {
    type: 'univ',
    schoolName: '曼彻斯特大学',
    schoolLogo: contentUrl('emblem/200x200/曼彻斯特大学.png'),
  },
  没有校徽: { type: 'univ', schoolName: '伊利诺伊大学厄巴纳-香槟分校商学院' },
  专业: { type: 'major', majorName: '金融工程与风险管理理学硕士（一年制）' },
  案例: { type: 'case' },
} as const;

const ADVISER = {
  name: '许知夏',
  level: '首席',
  position: '咨询顾问老师',
  ava: contentUrl('people/200x200/许知夏.png'),
};

/** Messages and missions, as the app and its detail pages ask for them. */
export function Sample() {
  const { appStore, pushStore, userStore } = stores;
  // Opens no modal itself: it raises a flag in the store, and whoever observes that flag does the
  // rest.
  const requestRating = () =>
    runInAction(() => {
      userStore.RatingModalVisible = true;
    });
  // Null until the card has mounted, hence the optional call in `slideUp`.
  const card = useRef<MarketingSlideUpHandle>(null);
  // Also picks the target shown on the card: a university for 'case', a programme for 'major'.
  const [type, setType] = useState<'major' | 'case'>('major');
  // Feeds the card's `active` prop and the label of the button that flips it. The card stays
  // mounted either way, so its ref remains usable.
  const [isActive, setActive] = useState(true);
  // `typeof type` limits the argument to the two values of the state, so a third kind need only be
  // added there.
  const slideUp = (next: typeof type) => {
    // Takes effect at the next render, whereas open is called at once, so the new type and target
    // reach the card after the call.
    setType(next);
    // The callback belongs to this one call, and its toast marks the moment at which the card
    // reports back.
    card.current?.open(() => toast.info('已显示'));
  };

  return (
    <Page title="消息与任务">
      <ScrollView>
        <Case name="NotificationPromptModal">
          <View style={styles.row}>
            <Button
              label="关注之后"
              onPress={() => void pushStore.showFollowNotificationPrompt()}
            />
            <Button label="评分弹窗" onPress={requestRating} />
          </View>
        </Case>
        <Case name="MessageBoxModal">
          <View style={styles.row}>
            {Object.entries(MESSAGES).map(([label, message]) => (
              <Button key={label} label={label} onPress={() => appStore.pushMessage(message)} />
            ))}
          </View>
        </Case>
        <Case name="PhoneConsultModal">
          <View style={styles.row}>
            {Object.entries(PAGES).map(([label, pageInfo]) => (
              <Button
                key={label}
                label={label}
                onPress={() => pushStore.showMission3Debug(pageInfo)}
              />
            ))}
          </View>
        </Case>
        <Case name="MarketingSlideUp">
          <View style={styles.row}>
            <Button label="专业页顾问" onPress={() => slideUp('major')} />
            <Button label="案例页顾问" onPress={() => slideUp('case')} />
            <Button
              label={isActive ? '离开页面' : '回到页面'}
              onPress={() => setActive(!isActive)}
            />
          </View>
        </Case>
      </ScrollView>
      <MarketingSlideUp
        ref={card}
        type={type}
        datas={{
          adviser: ADVISER,
          almaMater: '南京大学',
          applicationTarget: type === 'case' ? '曼彻斯特大学' : '金融工程与风险管理',
        }}
        gotoClue={() => toast.info('咨询顾问')}
        active={isActive}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
