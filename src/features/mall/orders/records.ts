/** The server writes numbers as texts too. */
type Count = number | string;

export type ExchangeOrderInfo = {
  goods_info?: {
    goods_image?: string | null;
    goods_name?: string | null;
    goods_number?: Count | null;
    /** 1: physical, which needs an address. */
    goods_type?: Count | null;
  } | null;
  total_integral?: Count | null;
};

/** Whole addresses of web pages. */
export type ConfirmInfo = { exchange_log_url?: string | null; shop_index?: string | null };
