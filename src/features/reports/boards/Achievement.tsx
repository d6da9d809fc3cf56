import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix, WebUrlPrefix } from '#/api/clientConfig';
import { toast } from '#/core/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { footerRecord } from '#/ui/detail/footerRecord';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { LoadingView } from '#/ui/page/LoadingView';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { statusOfLoaded, useLoaded } from '../useLoaded';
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
  return <OneBoard key={id} id={id} />;
}

function OneBoard({ id }: { id: string }) {
  useEffect(() => void postClick(EventTypes.PageEvent, PAGE, { f_related_id: id }), [id]);
  const record = footerRecord({ pageId: PAGE, f_related_id: id });
  const [board, reload] = useLoaded(
    id,
    () =>
      Promise.all([
        api.getRecordBase<BoardDetail>(id),
        api.getRecordRecommend<BoardRecommendations>(id),
      ]),
    ([detail, recommended]) => {
      if (detail.code !== 0) toast.error(detail.message);
      return readBoard(detail, recommended);
    },
  );
  const name = board?.name ?? '';

  const consult = () => {
    record(ClickTypes.GotoClue);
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
      <LoadingView loadingStatus={statusOfLoaded(board)} onRefresh={reload}>
        {board && <BoardPage board={board} record={record} />}
      </LoadingView>
      <Touchable onPress={consult} style={styles.consult}>
        <Text style={styles.label}>{'我要咨询 '}</Text>
      </Touchable>
      <BottomSafeSpacer />
    </Page>
  );
}

const styles = StyleSheet.create({
  consult: {
    height: 44,
    marginHorizontal: 15,
    marginVertical: 8,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, fontWeight: '500', color: colors.white },
});
