import type { Id } from '#/api/catalogue/Id';

/** A school or programme that is offered for following while the school list is empty. */
export type FocusRecommendation = {
  id: Id;
  /** 1: a school. */
  type: Id;
  logo?: string | null;
  univ_name?: string | null;
  univ_ename?: string | null;
  major_cname?: string | null;
  major_ename?: string | null;
  focused?: boolean | number | null;
  tags?: readonly (string | null)[] | null;
};

/** Schools and programmes count their ids apart. */
export const focusKey = ({ type, id }: FocusRecommendation) => `${type}:${id}`;
