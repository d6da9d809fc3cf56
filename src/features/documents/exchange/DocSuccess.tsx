import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { ExchangeSuccess } from '#/ui/page/ExchangeSuccess';
import type { DocSummary } from '../records';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    docsuccess: Partial<DocSummary>;
  }
}

export const DocSuccess = ({ route: { params } }: ScreenProps<'docsuccess'>) => (
  <ExchangeSuccess
    facts={{ 文档名称: params.title, 消耗积分: params.points }}
    onRecords={() => newRouteTo('docrecord')}
    homeName="文档库首页"
    onHome={() => newRouteTo('documents')}
  />
);
