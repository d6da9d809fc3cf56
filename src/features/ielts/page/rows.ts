import type { PagedRows } from '#/ui/lists/PageLoader';

/** What has changed in a record, given how it is at that moment. */
export type Change<Row> = (row: Row) => Partial<Row>;

/** How a row writes into its list. */
export const editorOf =
  <Row extends { id: number }>({ edit }: PagedRows<Row>, id: number) =>
  (change: Change<Row>) =>
    edit((rows) => rows.map((row) => (row.id === id ? { ...row, ...change(row) } : row)));

/** For lists without a pull: any failed page shows the failure view, until its reload has succeeded. */
export const wholeStatus = <Row>({ status, hasFailed, isReloading }: PagedRows<Row>) =>
  status === 'success' && (hasFailed || isReloading) ? 'error' : status;

export const idOf = ({ id }: { id: number }) => id;

export const FOOTER_TEXTS = { loadingText: '努力加载中...', endText: '到底了~' };
