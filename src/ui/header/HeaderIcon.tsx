import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { ChevronLeft, Ellipsis, Scale, Search, Share2 } from '../icons';
import { Picture } from '../pictures/Picture';
import { colors } from '../theme';

const ICONS = {
  back: { dark: 'back', light: 'back-white', Icon: ChevronLeft },
  search: { dark: 'search-v2', light: 'search-white-v4', Icon: Search },
  pk: { dark: 'pk-v2', light: 'pk-white-v3', Icon: Scale },
  share: { dark: 'share-v2', light: 'share-white-v3', Icon: Share2 },
  more: { dark: 'more-v2', light: 'more-white-v3', Icon: Ellipsis },
};

type Props = { name: keyof typeof ICONS; isDark: boolean; size?: number };

/**
 * An icon of a page's header, dark on a light bar and white over pictures. The house's own stands in until the
 * content host's picture is there: the way back must always be seen.
 */
export function HeaderIcon({ name, isDark, size = 28 }: Props) {
  const { Icon, dark, light } = ICONS[name];
  const picture = contentUrl(`orv-app/components/icon-top-${isDark ? dark : light}.png`);
  const [loaded, setLoaded] = useState('');
  const isLoaded = loaded === picture;
  return (
    <View style={{ width: size, height: size }}>
      {!isLoaded && (
        <Icon size={size} strokeWidth={1.8} color={isDark ? colors.title : colors.white} />
      )}
      <Picture
        source={picture}
        style={[StyleSheet.absoluteFill, !isLoaded && styles.hidden]}
        onLoad={() => setLoaded(picture)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
