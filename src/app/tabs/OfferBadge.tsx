import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { useHomeStore } from '#/core/state/useStores';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { offerBadgeText } from './offerBadgeText';

const GROUND = { uri: contentUrl('orv-app/home/offerbg.png') };

/** Stands above the OFFER tab until it is opened for the first time that day. */
export const OfferBadge = observer(function OfferBadge() {
  const { showCase, case_tj } = useHomeStore();
  const text = showCase && offerBadgeText(case_tj);
  if (!text) return null;
  return (
    <View pointerEvents="none" style={styles.badge}>
      <CacheImage source={GROUND} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: -16, width: 98, height: 24 },
  text: {
    fontSize: 10,
    lineHeight: 19,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.white,
  },
});
