import { ChevronLeft, Ellipsis, Scale, Search, Share2 } from '../icons';
import { colors } from '../theme';

const ICONS = { back: ChevronLeft, search: Search, pk: Scale, share: Share2, more: Ellipsis };

type Props = { name: keyof typeof ICONS; isDark: boolean; size?: number };

/** An icon of a page's header, dark on a light bar and white over pictures. */
export function HeaderIcon({ name, isDark, size = 28 }: Props) {
  const Icon = ICONS[name];
  return <Icon size={size} color={isDark ? colors.title : colors.white} />;
}
