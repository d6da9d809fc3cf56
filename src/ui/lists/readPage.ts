/** A page of a list, whatever the server calls its parts. */
export type Page<Row> = { rows: readonly Row[]; total: number; end: boolean };

/** The shape in which most lists come. Page numbers are sometimes texts, and sometimes missing. */
export type ServerPage<Row> = {
  data?: readonly Row[];
  total?: number | string;
  current_page?: number | string;
  last_page?: number | string;
};

export const readPage = <Row>(page: ServerPage<Row>): Page<Row> => ({
  rows: page.data ?? [],
  total: Number(page.total ?? 0),
  end: Number(page.current_page ?? 0) >= Number(page.last_page ?? 0),
});
