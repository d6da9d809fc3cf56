/*
 * Types for the cost data the server sends; nothing here runs or checks a value, so a declared
 * field type is no proof of what arrived.
 */
import type { Loose } from '#/core/values/Loose';

export type ExpenseCity = { id: number | string; name?: string | null };

/**
 * A country has the same `id` and `name` as its cities, so one lookup by id serves both levels.
 */
export type ExpenseCountry = ExpenseCity & Loose<{ country_logo: string; children: ExpenseCity[] }>;

/** In 万元. */
type Amount = number | string;

type CostItem = Loose<{ id: number | string; fee_type: string; fee: Amount; desc: string }>;

export type CostReport = Loose<{
  total_fee: Amount;
  /** The subtotal of the whole study period, not only its tuition. */
  tuition_fee: Amount;
  prepare_fee: Amount;
  life_fee_items: CostItem[];
  prepare_fee_items: CostItem[];
  currency_name: string;
  exchange_rate: number | string;
  edu_year: number | string;
  country_id: number | string;
  country_name: string;
  city_name: string;
}>;

export type CollegeCost = Loose<{
  univ_col_id: number;
  univ_name: string;
  qs_rank: number | string;
  /** For one year. */
  total_fee: Amount;
}>;
