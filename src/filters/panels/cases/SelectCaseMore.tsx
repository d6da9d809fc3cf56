import { CaseExtras, type CaseExtrasProps } from './CaseExtras';

/** Rankings, whatever the first group of `list` says, and the other groups. */
export const SelectCaseMore = ({ list: [ranking, ...groups], ...others }: CaseExtrasProps) => (
  <CaseExtras {...others} shown={{ ranking, groups }} />
);
