import type { ScreenProps, ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

const admissionCase = () => import('./detail/NewCase').then((m) => m.NewCase);

export const screens = {
  case: lazyScreen<ScreenProps<'case'>>(admissionCase),
  newcase: lazyScreen<ScreenProps<'newcase'>>(admissionCase),
} satisfies ScreenTable;
