import type { CaseAdviser } from '../records';

const A_FEW = 5;

/** What speaks for a consultant: the students who got in, once they are more than a few, or else some words. */
export const adviserText = ({ help_count, tag }: CaseAdviser, univ_name?: string | null) =>
  Number(help_count) > A_FEW
    ? `我已帮${help_count}位同学拿到${univ_name ?? ''}offer`
    : (tag ?? []).join(' | ');
