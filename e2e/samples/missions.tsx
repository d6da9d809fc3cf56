import { runInAction } from 'mobx';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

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

/** Messages and missions, as the app and its detail pages ask for them. */
export function Sample() {
  const { appStore, pushStore, userStore } = stores;
  const requestRating = () =>
    runInAction(() => {
      userStore.RatingModalVisible = true;
    });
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
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
