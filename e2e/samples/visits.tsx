/*
 * Registers a counted visit for one university and shows a header with share data for it. The
 * button opens two pictures through imageStore, so the screen mounts no viewer and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { useCountedVisit } from '#/popups/missions/useCountedVisit';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { Button } from './parts/Button';

/**
 * The button passes 0 as the second argument, the index of 图书馆.png in this list.
 */
const PICTURES = ['campus/750x420/图书馆.png', 'letter/300x400/录取通知书.png'].map(contentUrl);
/**
 * Serves as school name of the visit, header title, share title and, wrapped in JSON, the poster's
 * title.
 */
const NAME = '曼彻斯特大学';

/** A counted page with what no real one has, poster and app-wide viewer: `/newuniv?sample=visits&id=7`. */
export function Sample() {
  // The id 7 appears again as f_related_id in pageInfo; change both together.
  useCountedVisit({ type: 'univ', id: 7, schoolName: NAME }, NAME);
  return (
    <View style={styles.page}>
      <HeaderV2
        title={NAME}
        left
        shareOption={{
          shareTitle: NAME,
          shareText: '录取要求与案例',
          shareLink: 'https://example.com/major',
          shareTypeArr: [10002, 2, 3, 0, 1, 10001],
          sharePosterTypeArr: [100, 2, 3],
          sharePosterId: 1,
          sharePosterParams: JSON.stringify({ title: NAME }),
        }}
        pageInfo={{ page: PageNames.NewUniv, f_related_id: 7 }}
      />
      <Button label="校园照片" onPress={() => stores.imageStore.openModalList(PICTURES, 0)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
