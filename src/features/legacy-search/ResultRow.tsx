import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { ClickTypes, EventTypes, type PageFields, postClick } from '#/api/analytics';
import { ArticleListItem } from '#/cards/articles/ArticleListItem';
import type { ArticleRecord } from '#/cards/records';
import { AchievementItem, type BoardListItem } from '#/cards/reports/AchievementItem';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ResultRecord, ResultType } from './records';
import { CaseItem, MajorItem, type RowProps, SearchReportItem, UnivItem } from './rows';

const Article = ({ data, onPress }: RowProps) => (
  <View style={[{ marginHorizontal: PD_20 }, BaseStyle.bottomLine]}>
    <ArticleListItem data={data as ArticleRecord} type={0} onPress={onPress} />
  </View>
);

const Board = ({ data, onPress }: RowProps) => (
  <AchievementItem data={data as BoardListItem} onPress={onPress} />
);

type Kind = {
  Row: ComponentType<RowProps>;
  route: ScreenName;
  click: number;
  idField: 'id' | 'id_news' | 'report_id';
};

const KINDS: Record<ResultType, Kind> = {
  1: { Row: UnivItem, route: 'univ', click: ClickTypes.UnivDetail, idField: 'id' },
  2: { Row: MajorItem, route: 'major', click: ClickTypes.MajorDetail, idField: 'id' },
  3: { Row: CaseItem, route: 'case', click: ClickTypes.CaseDetail, idField: 'id_news' },
  4: { Row: Article, route: 'article', click: ClickTypes.ArticleDetail, idField: 'id' },
  5: {
    Row: SearchReportItem,
    route: 'reportdetail',
    click: ClickTypes.ReportDetail,
    idField: 'report_id',
  },
  6: { Row: Board, route: 'achievement', click: ClickTypes.Achievement, idField: 'id' },
};

type Props = Pick<PageFields, 'f_related_id' | 'module_name'> & {
  type: ResultType;
  data: ResultRecord;
  page: number;
};

/** A result that opens its page. `page` and the page's fields go into the tap's record. */
export const ResultRow = memo(function ResultRow({ type, data, page, ...pageFields }: Props) {
  const { Row, route, click, idField } = KINDS[type];
  const id = data[idField] ?? '';
  const open = () => {
    void postClick(EventTypes.ButtonEvent, page, pageFields, click, { related_id: id });
    newRouteTo(addressTo(route, { id }));
  };
  return <Row data={data} onPress={open} />;
});
