import { CaseExtras, type CaseExtrasProps } from './CaseExtras';

/** For lists whose ranking has a title of its own. */
export const SelectCaseMoreV2 = ({ list, ...others }: CaseExtrasProps) => (
  <CaseExtras {...others} shown={{ groups: list.filter(({ name }) => name !== '学校排名') }} />
);
