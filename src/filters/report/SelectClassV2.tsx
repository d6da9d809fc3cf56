import type { ComponentProps } from 'react';
import { SelectClassV2 as ListPanel } from '../panels/majors/SelectClassV2';
import { ReportPanel } from './ReportPanel';

/** What is studied, of the classes that a report holds. */
export const SelectClassV2 = (props: Omit<ComponentProps<typeof ListPanel>, 'newTypeName'>) => (
  <ReportPanel>
    <ListPanel {...props} />
  </ReportPanel>
);
