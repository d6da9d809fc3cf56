import { useEffect } from 'react';
import { View } from 'react-native';

import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import type { ScreenProps } from '#/navigation/screenProps';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { CustomHeader } from '#/ui/page/CustomHeader';
import { LoadingView } from '#/ui/page/LoadingView';
import { Page } from '#/ui/page/Page';
import { useLoaded } from '../useLoaded';
import { CollegeSections } from './CollegeSections';
import { collegePageUrl } from './collegePageUrl';
import { askForCollege, type CollegeAnswers, readCollege } from './collegeRecord';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    college: { id?: string };
  }
}

function take(answers: CollegeAnswers) {
  toast.hide();
  const [base, majors, cases] = answers;
  const refusals = [base, majors, cases].filter(({ code }) => code !== 0);
  for (const message of new Set(refusals.map(({ message }) => message))) toast.text(message);
  return readCollege(answers);
}

/** A Chinese university, and where its students went. */
export function College({ route }: ScreenProps<'college'>) {
  const { id = '' } = route.params;
  return <OneCollege key={id} id={id} />;
}

function OneCollege({ id }: { id: string }) {
  const ask = () => {
    toast.loading('加载中...');
    return askForCollege(id);
  };
  const [college, reload] = useLoaded(id, ask, take);
  // The indicator is the whole app's.
  useEffect(() => () => toast.hide(), []);
  const base = college?.base ?? {};
  const name = base.college_cname;

  const share = () =>
    stores.appStore.showShareMenu({
      shareTitle: name ?? '',
      shareText: base.college_desc ?? '',
      shareIcon: base.icon ?? '',
      shareLink: collegePageUrl(base.id ?? ''),
    });

  return (
    <Page header={<CustomHeader withShare onPressRight={share} />}>
      <LoadingView loadingStatus={college === null ? 'error' : 'success'} onRefresh={reload}>
        {college ? <CollegeSections college={college} /> : <View style={{ flex: 1 }} />}
      </LoadingView>
      <DetailFooter
        cid={id}
        collectType={CollectionType.本科院校}
        chatDataMsg={
          name ? `你好，我想咨询${name}硕士留学申请的问题` : '你好，我想咨询一下留学申请相关的问题'
        }
      />
    </Page>
  );
}
