import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { footerRecord } from '#/ui/detail/footerRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { Page } from '#/ui/page/Page';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import type { BtMentor } from '../records';
import { MentorItem } from '../shared/MentorItem';
import { researchShare } from '../shared/researchShare';

const PAGE = PageNames.MentorList;

function open({ id }: BtMentor) {
  footerRecord({ pageId: PAGE, f_related_id: '' })(ClickTypes.MentorDetail, { related_id: id });
  newRouteTo(addressTo('mentordetail', { id }));
}

export function MentorList() {
  useScreenRecords(usePostAnalysisData(PAGE));
  const mentors = usePagedList<BtMentor>('all', (page) =>
    api.getBtMentorList({ page, page_size: 20 }),
  );
  const share = researchShare(
    '/rp',
    '梦校导师一对一科研',
    '你将收获：名校教授指导+国际论文发表+名校推荐信',
  );

  return (
    <Page header={<HeaderV2 title="导师列表" pageInfo={{ page: PAGE }} shareOption={share} />}>
      <PagedList
        list={mentors}
        keyOf={({ id }) => id}
        onEndReachedThreshold={0.5}
        failureTop={100}
        ListHeaderComponent={
          <SizedPicture source="assets/bt_mentor_head_bg.png" width={WIDTH} height={121} />
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <MentorItem item={item} onPress={() => open(item)} />
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 12, marginTop: 10 } });
