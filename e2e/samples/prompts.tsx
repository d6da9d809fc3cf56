/*
 * Brings up the app's prompts by button instead of by their usual occasions. The update, advert
 * and questionnaire popups are requested from the shared scheduler store and are not drawn here;
 * the rating and feedback popups are mounted on this page and get the same analytics function.
 * Stores are changed directly, so what is set here stays set in the app after the page is left.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import type { AppPopup } from '#/api/records/app';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { HOME_PRE_LOGIN_AD_ID } from '#/popups/prompts/ad/popupAd';
import { Popup } from '#/popups/prompts/feedback/Popup';
import { RatingModal } from '#/popups/prompts/rating/RatingModal';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * The keys are both button labels and React keys. The entries cover the shapes a popup can come
 * in: an advert as a list or as a single object, an update with is_compel set, and one with
 * neither image nor address.
 */
const POPUPS: Record<string, AppPopup> = {
  更新: { type: 1, id: 1, url: contentUrl('about'), image: contentUrl('ads/upgrade.png') },
  强制更新: { type: 1, id: 2, is_compel: 1, url: '', image: contentUrl('ads/upgrade.png') },
  广告: { type: 2, ad: [{ id: 3, url: 'univ?id=7', img: contentUrl('ads/popup.png') }] },
  登录广告: {
    type: 2,
    ad: {
      id: HOME_PRE_LOGIN_AD_ID,
      url: 'login',
      img: contentUrl('orv-app/login-tips-modal-bg.png'),
    },
  },
  礼包: { type: 6, id: 4, url: 'univ?id=7', image: contentUrl('ads/gift.png') },
  没有图片: { type: 6, id: 5 },
};

/** What the app asks of students, as its start, the home tab and detail pages bring it up. */
export function Sample() {
  const { popupSchedulerStore, wenjuanPopupStore, userStore } = stores;
  const { postAnalyticsData } = usePostAnalysisData(PageNames.NewCase, 5);
  const [isAsking, setAsking] = useState(false);
  // Only ever turned on: after the first press the modal stays mounted, and further presses act
  // through the store's flag alone.
  const [isRating, setRating] = useState(false);
  // Type 1 goes out as an app update and the other types as a home advert. The id and scope are
  // the same for both kinds; only the payload tells the samples apart.
  const show = (popup: AppPopup) =>
    popupSchedulerStore.show(popup.type === 1 ? 'app-update' : 'home-ad', {
      id: 'home:ad',
      scope: { type: 'global' },
      payload: { popup },
    });

  return (
    <Page title="提示与问卷">
      <ScrollView>
        <Case name="PopupAdView">
          <View style={styles.row}>
            {Object.entries(POPUPS).map(([name, popup]) => (
              <Button key={name} label={name} onPress={() => show(popup)} />
            ))}
          </View>
        </Case>
        <Case name="HomeWenjuanPopup">
          <Button
            label="问卷弹窗"
            onPress={() => {
              // MobX wants observable state changed inside an action, and this field is written
              // from a plain press handler.
              runInAction(() => Object.assign(wenjuanPopupStore, { enabled: true }));
              wenjuanPopupStore.setPopup(true);
              // Asked for last, when the questionnaire's store is already enabled and set to show.
              // This request carries no payload.
              popupSchedulerStore.show('home-questionnaire', {
                id: 'home:wenjuan',
                scope: { type: 'global' },
              });
            }}
          />
        </Case>
        <Case name="RatingModal">
          <Button
            label="评分"
            onPress={() => {
              // Both are needed: the store's flag asks for the modal, and the local one mounts it.
              userStore.setRatingModalVisible(true);
              setRating(true);
            }}
          />
        </Case>
        <Case name="Popup">
          <Button label={isAsking ? '离开' : '停留十秒'} onPress={() => setAsking(!isAsking)} />
        </Case>
      </ScrollView>
      {isRating && <RatingModal postAnalyticsData={postAnalyticsData} />}
      <Popup type="case" showPopup={isAsking} postAnalyticsData={postAnalyticsData} />
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
