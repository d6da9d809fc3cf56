/*
 * Loads the board of one university and shows it between a header that can share it and a button
 * that leads to advice. The detail and the recommendations are two requests for the same id, which
 * `readBoard` joins into one value. Header and button stand outside `LoadingView`, so they are
 * also there without a board and read it with fallbacks. The `record` of the visit serves both the
 * button and `BoardPage`.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix, WebUrlPrefix } from '#/api/clientConfig';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useLoaded } from '#/ui/page/useLoaded';
import { useVisit } from '#/ui/page/useVisit';
import { BoardPage } from './BoardPage';
import { type BoardDetail, type BoardRecommendations, readBoard } from './board';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    achievement: { id?: string };
  }
}

const PAGE = PageNames.Achievement;

/** The offers that the students of one Chinese university got. */
export function Achievement({ route }: ScreenProps<'achievement'>) {
  const { id = '' } = route.params;
  const record = useVisit(PAGE, { f_related_id: id, ending: 'none' });
  const {
    value: board,
    status,
    reload,
  } = useLoaded(async (isWanted) => {
    // Both requests run at the same time, and if either rejects, neither answer is read.
    const [detail, recommended] = await Promise.all([
      api.getRecordBase<BoardDetail>(id),
      api.getRecordRecommend<BoardRecommendations>(id),
    ]);
    // `isWanted` is asked after the wait, because its answer can change while the requests run.
    // Only the detail's refusal is told here.
    if (detail.code !== 0 && isWanted()) toast.error(detail.message);
    return readBoard(detail, recommended);
  });
  // Without a board the name is empty and the title reads 战绩榜 alone.
  const name = board?.name ?? '';

  const consult = () => {
    record(ClickTypes.GotoClue);
    // A board without a channel leaves `code` empty in the address.
    newRouteTo(`${WebUrlPrefix()}/clue/#/?code=${board?.channel ?? ''}`);
  };

  const header = (
    <HeaderV2
      title={`${name}战绩榜`}
      pageInfo={{ page: PAGE, f_related_id: id }}
      shareOption={{
        shareTitle: `《Orvane留学x${name}战绩榜》`,
        shareText: `${name}往届学长学姐留学去哪儿？Orvane留学${name}专属榜单一目了然！`,
        shareIcon: board?.pictures.c3 ?? '',
        shareLink: `${ShareUrlPrefix()}/achievement/${id}`,
      }}
    />
  );
  return (
    <Page header={header}>
      <LoadingView loadingStatus={status} onRefresh={reload}>
        {board && <BoardPage board={board} record={record} />}
      </LoadingView>
      <View style={styles.foot}>
        <WideButton label="我要咨询 " onPress={consult} />
      </View>
      <BottomSafeSpacer />
    </Page>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: 15, paddingVertical: 8 },
});
