/*
 * Opens overlays that belong to the whole app by calling the stores, without rendering any of them
 * here. The form, the pictures and the top menu take a single call each. The batch follow offer
 * needs a history first, so `read` clears its limit and then reports a run of programme views one
 * after another, of which the last announces that the run is complete.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import {
  batchFollowUserKey,
  clearBatchFollowModalLimit,
  trackBatchFollowDetailView,
} from '#/popups/overlays/batchFollow/batchFollowCandidates';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const PAGE = { page: PageNames.NewUniv, f_related_id: 7 };
/**
 * `as const` makes this a read-only tuple. The list modal is therefore given a spread copy, and
 * PICTURES[0] is known to exist.
 */
const PICTURES = [
  contentUrl('campus/750x420/图书馆.png'),
  contentUrl('letter/300x400/录取通知书.png'),
  contentUrl('poster/600x900/时间表.png'),
] as const;

/**
 * Seven names are the most that `read` can report. With a count of 8 the loop would stop at index
 * 6, and the view with emitReady, at index 7, would never come.
 */
const PROGRAMMES = [
  '伦敦大学学院-计算机科学理学硕士',
  '爱丁堡大学-金融学',
  '曼彻斯特大学-数据科学与人工智能及其商业应用理学硕士',
  '香港大学-传播学',
  '新加坡国立大学-供应链管理',
  '悉尼大学-会计学',
  '利兹大学-教育学',
];

/** What any screen may open over itself. As a programme's page, `/newmajor?sample=overlays`, it offers follows. */
export function Sample() {
  const { appStore, imageStore, userStore } = stores;

  const read = async (count: number) => {
    // Worked out once, so the cleared limit and the reported views belong to the same user.
    const userKey = batchFollowUserKey(userStore.info);
    // Awaited before the first view, so that an earlier run's limit no longer stands when the new
    // views come in.
    await clearBatchFollowModalLimit(userKey);
    for (const [index, name] of PROGRAMMES.slice(0, count).entries()) {
      // One view at a time, to keep them in order. read(3) reports the ids 22, 23 and 24, and
      // emitReady is true only for 24. The stay of 5000 is merely stated, so nobody has to wait
      // for it.
      await trackBatchFollowDetailView({
        id: 22 + index,
        type: 2,
        name,
        isFollow: false,
        loaded: true,
        hasInteraction: true,
        stayedMs: 5000,
        userKey,
        emitReady: index === count - 1,
      });
    }
  };

  return (
    <Page title="浮层入口">
      <ScrollView>
        <Case name="ClueFormModal">
          <View style={styles.row}>
            <Button label="预约咨询" onPress={() => appStore.openClueForm()} />
          </View>
        </Case>
        <Case name="ImageModal">
          <View style={styles.row}>
            <Button label="三张图片" onPress={() => imageStore.openModalList([...PICTURES], 1)} />
            <Button label="一张图片" onPress={() => imageStore.openModal(PICTURES[0])} />
          </View>
        </Case>
        <Case name="TopMenuModal">
          <View style={styles.row}>
            <Button label="快捷菜单" onPress={() => appStore.openTopMenu(true, PAGE)} />
            <Button label="十条以上消息" onPress={() => userStore.setNewBadge('10+')} />
          </View>
        </Case>
        <Case name="BatchFollowModal">
          <View style={styles.row}>
            <Button label="看过三个专业" onPress={() => read(3)} />
            <Button label="看过七个专业" onPress={() => read(7)} />
          </View>
        </Case>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
