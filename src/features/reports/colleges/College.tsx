/*
 * Loads a university's record by the id in the route and shows its sections between a header that
 * can share the page and a footer for contact and collecting. `load` asks for the answers, tells
 * the refusals and passes everything to `readCollege`. Header and footer do not wait for the
 * record: they work with fallbacks until it is there.
 */
import { View } from 'react-native';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { collegePageUrl } from '#/navigation/collegePageUrl';
import type { ScreenProps } from '#/navigation/screenProps';
import { CollectionType } from '#/ui/detail/CollectionType';
import { DetailFooter } from '#/ui/detail/DetailFooter';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useIndicator } from '#/ui/loading/useIndicator';
import { Page } from '#/ui/page/Page';
import { useLoaded } from '#/ui/page/useLoaded';
import { CollegeSections } from './CollegeSections';
import { askForCollege, readCollege } from './collegeRecord';

/**
 * Merges this screen's parameters into the shared interface, from which `ScreenProps<'college'>`
 * takes its type.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    college: { id?: string };
  }
}

async function load(id: string, isWanted: () => boolean) {
  const answers = await askForCollege(id);
  // The page may have moved on during the wait. Then there are no toasts and no record.
  if (!isWanted()) return null;
  const [base, majors, cases] = answers;
  const refusals = [base, majors, cases].filter(({ code }) => code !== 0);
  // The set says each message once: three refusals with the same text give one toast, with two
  // different texts two. A refusal does not end the loading; what did arrive is still read.
  for (const message of new Set(refusals.map(({ message }) => message))) toast.text(message);
  return readCollege(answers);
}

/** A Chinese university, and where its students went. */
export function College({ route }: ScreenProps<'college'>) {
  const { id = '' } = route.params;
  const loaded = useLoaded((isWanted) => load(id, isWanted), { spinsAgain: true });
  const { value: college, status, reload } = loaded;
  useIndicator(status === 'loading', '加载中...');
  // An empty base lets the name, the share texts and the footer be worked out before anything has
  // loaded.
  const base = college?.base ?? {};
  const name = base.college_cname;

  const share = () =>
    stores.appStore.showShareMenu({
      shareTitle: name ?? '',
      shareText: base.college_desc ?? '',
      shareIcon: base.icon ?? '',
      shareLink: collegePageUrl(base.id ?? ''),
    });

  // `LoadingView` hears only of errors, since the indicator above already shows the loading.
  // Meanwhile the empty view fills the space and keeps the footer at the bottom.
  return (
    <Page header={<CustomHeader withShare onPressRight={share} />}>
      <LoadingView loadingStatus={status === 'error' ? status : 'success'} onRefresh={reload}>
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
