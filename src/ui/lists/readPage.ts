/** A page of a list, whatever the server calls its parts. */
export type Page<Row> = { rows: readonly Row[]; total: number; end: boolean };

/** The shape in which most lists come. Page numbers are sometimes texts, and sometimes missing. */
export type ServerPage<Row> = {
  data?: readonly Row[] | null;
  total?: number | string | null;
  current_page?: number | string | null;
  last_page?: number | string | null;
};

/**
 * An empty page is the last, whatever it says of others: no student could scroll on to them.
 * @param asked the page that was asked for, which holds where the answer doesn't name its own
 */
export const readPage = <Row>(page: ServerPage<Row>, asked: number): Page<Row> => ({
  rows: page.data ?? [],
  total: Number(page.total ?? 0),
  end: !page.data?.length || Number(page.current_page ?? asked) >= Number(page.last_page ?? 0),
});
