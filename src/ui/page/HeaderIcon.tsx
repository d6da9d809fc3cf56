import { Image } from 'expo-image';
import { useState } from 'react';
import { contentUrl } from '#/core/contentUrl';
import { ChevronLeft, Ellipsis, type Icon, Scale, Search, Share2 } from '../icons';
import { colors } from '../theme';

type Look = { dark: string; light: string; Icon: Icon };

const ICONS = {
  back: { dark: 'back', light: 'back-white', Icon: ChevronLeft },
  search: { dark: 'search-v2', light: 'search-white-v4', Icon: Search },
  pk: { dark: 'pk-v2', light: 'pk-white-v3', Icon: Scale },
  share: { dark: 'share-v2', light: 'share-white-v3', Icon: Share2 },
  more: { dark: 'more-v2', light: 'more-white-v3', Icon: Ellipsis },
} satisfies Record<string, Look>;

type Props = { name: keyof typeof ICONS; isDark: boolean; size?: number };

/** The content host's picture of an icon. Without the host the way back must still be seen. */
export function HeaderIcon({ name, isDark, size = 28 }: Props) {
  const { Icon, dark, light } = ICONS[name];
  const [isMissing, setMissing] = useState(false);
  if (isMissing) return <Icon size={size} color={isDark ? colors.title : colors.white} />;
  return (
    <Image
      source={{ uri: contentUrl(`orv-app/components/icon-top-${isDark ? dark : light}.png`) }}
      style={{ width: size, height: size }}
      onError={() => setMissing(true)}
    />
  );
}
