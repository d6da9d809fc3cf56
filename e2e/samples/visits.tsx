import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { useCountedVisit } from '#/popups/missions/useCountedVisit';
import { useReadProgramme } from '#/popups/overlays/batchFollow/useReadProgramme';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { Button } from './parts/Button';

const PICTURES = ['campus/750x420/图书馆.png', 'letter/300x400/录取通知书.png'].map(contentUrl);

const KINDS = {
  newuniv: { type: 'univ', collectType: 1, page: PageNames.NewUniv },
  newmajor: { type: 'major', collectType: 2, page: PageNames.NewMajor },
  newcase: { type: 'case', collectType: 10, page: PageNames.NewCase },
} as const;

const isKind = (name: string): name is keyof typeof KINDS => name in KINDS;

/** Detail pages as the pop-ups know them: `/newmajor?sample=visits&id=22`, and so for `newuniv` and `newcase`. */
export const Sample = observer(function Sample() {
  const { name, params } = useRoute();
  const id = Number(Object(params).id);
  const kind = KINDS[isKind(name) ? name : 'newuniv'];
  const pageInfo = { page: kind.page, f_related_id: id };
  const title = `曼彻斯特大学-第${id}号专业`;

  const [isFollow, setFollow] = useState(false);
  const [page] = useState({
    type: kind.type,
    id,
    schoolName: '曼彻斯特大学',
    schoolLogo: contentUrl('emblem/200x200/曼彻斯特大学.png'),
    majorName: `第${id}号专业`,
  });
  useCountedVisit(page, title);
  const onTouch = useReadProgramme(kind.type === 'major' ? { id, name: title, isFollow } : null);

  return (
    <View style={styles.page}>
      <HeaderV2
        title={title}
        left
        collect={isFollow}
        shareOption={{
          shareTitle: title,
          shareText: '录取要求与案例',
          shareLink: 'https://example.com/major',
          shareTypeArr: [10002, 2, 3, 0, 1, 10001],
          sharePosterTypeArr: [100, 2, 3],
          sharePosterId: 1,
          sharePosterParams: JSON.stringify({ title }),
        }}
        pageInfo={pageInfo}
      />
      <ScrollView onTouchStart={onTouch} style={styles.page}>
        <Button label="校园照片" onPress={() => stores.imageStore.openModalList(PICTURES, 0)} />
        <Button
          label="下一个专业"
          onPress={() => newRouteTo(`newmajor?sample=visits&id=${id + 1}`)}
        />
      </ScrollView>
      <DetailFooter
        cid={id}
        collectType={kind.collectType}
        collect={isFollow}
        upDateCollectionStatus={setFollow}
        pageData={{ pageId: kind.page, f_related_id: id }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
