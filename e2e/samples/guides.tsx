/*
 * Brings about the conditions under which the guides for new students appear. For the modal and
 * the entry, a button first writes the kind into userStore and then asks the store or the
 * scheduler to show it; the portrait button changes the app's config instead. Those guides are not
 * rendered here, only requested through the stores. The follow tip is the exception: this page
 * mounts it itself after removing its storage key.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { globals } from '#/core/globals';
import { appStorage } from '#/core/storage/appStorage';
import { stores } from '#/core/stores';
import { FOLLOW_GUIDE_POPUP_STORAGE_KEY, GuidePopup } from '#/popups/guides/GuidePopup';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const KINDS = ['plan', 'major', 'case'];

/** What leads new students around, as logins and the home tab ask for it. */
export function Sample() {
  const { appStore, userStore, popupSchedulerStore } = stores;
  const [tips, setTips] = useState(0);
  // The group falls back to 'a' at each call, so a press without a group also undoes an earlier
  // 'b'.
  const openModal = (guideType: string, group = 'a') => {
    // Set before the modal is opened, so that code reading the group while opening finds the new
    // one.
    globals.AB_TEST = group;
    runInAction(() => Object.assign(userStore, { guideType }));
    userStore.openGuideModal(true);
  };
  const openEntry = (guideType: string) => {
    // Both fields change in one action, so observers don't react to a visible entry that still has
    // the previous kind.
    runInAction(() => Object.assign(userStore, { guideType, showHomeGuideEntry: true }));
    // Asked for last, once the store already holds what the entry is to show.
    popupSchedulerStore.show('home-guide', { id: 'home:guide-entry', scope: { type: 'global' } });
  };

  return (
    <Page title="新人引导">
      <ScrollView>
        <Case name="GuideModal">
          <View style={styles.row}>
            {KINDS.map((kind) => (
              <Button key={kind} label={`弹窗 ${kind}`} onPress={() => openModal(kind)} />
            ))}
            <Button label="弹窗 major b" onPress={() => openModal('major', 'b')} />
            <Button label="弹窗 case b" onPress={() => openModal('case', 'b')} />
          </View>
        </Case>
        <Case name="AipickSchoolGuide">
          <View style={styles.row}>
            {KINDS.map((kind) => (
              <Button key={kind} label={`入口 ${kind}`} onPress={() => openEntry(kind)} />
            ))}
          </View>
        </Case>
        <Case name="StageGuideMask">
          <Button
            label="用户画像"
            onPress={() =>
              runInAction(() => {
                // Assigns a new object instead of changing the old one, which also notifies
                // observers that watch only the `config` reference. The spread keeps the other
                // settings.
                appStore.config = { ...appStore.config, user_portrait: 1 };
              })
            }
          />
        </Case>
        <Case name="GuidePopup">
          <Button
            label="关注提示"
            onPress={async () => {
              // Awaited before the counter moves, so the popup mounts when the key is already
              // gone.
              await appStorage.removeItem(FOLLOW_GUIDE_POPUP_STORAGE_KEY);
              // The counter is both switch and React key: 0 renders no popup, 1 mounts the first,
              // and 2 replaces it with a fresh instance that has none of the old one's state.
              setTips(tips + 1);
            }}
          />
        </Case>
      </ScrollView>
      {tips > 0 && <GuidePopup key={tips} right={84} />}
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
