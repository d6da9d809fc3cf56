export type Fields = Record<string, unknown>;

export type Call = {
  /** The form's fields. All of them are texts, or lists and records of texts. */
  fields: Fields;
  headers: Headers;
};

export type Answer = { code: number; message: string; data: unknown };

/** A refusal: what the app shows as the server's own message. */
export class Refusal {
  readonly code: number;
  readonly message: string;
  constructor(message: string, code = 1) {
    this.message = message;
    this.code = code;
  }
}

/** A group of API paths. What a handler returns is the answer's `data`, unless it is a `Refusal`. */
export type Family = Record<string, (call: Call) => unknown>;

export type Page<T> = { data: T[]; total: number; current_page: number; last_page: number };

/** Cuts a list into the pages that the app asks for, so that count and rows always agree. */
export function pageOf<T>(rows: T[], { page, page_size }: Fields, defaultSize = 20): Page<T> {
  const size = Math.max(1, Number(page_size) || defaultSize);
  const current = Math.max(1, Number(page) || 1);
  return {
    data: rows.slice((current - 1) * size, current * size),
    total: rows.length,
    current_page: current,
    last_page: Math.max(1, Math.ceil(rows.length / size)),
  };
}
