import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { Picture } from '#/ui/pictures/Picture';
import { Text } from '#/ui/text/Text';
import { radii } from '#/ui/theme';

const GROUND = ['#FFEFE300', '#FFEFE3'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/** How many are interested in a programme. */
export const InterestBadge = ({ count }: { count: string }) => (
  <LinearGradient colors={GROUND} start={LEFT} end={RIGHT} style={styles.pill}>
    <Picture
      source={contentUrl('orv-app/common/fire.png')}
      contentFit="contain"
      style={styles.fire}
    />
    <Text style={styles.count}>{`${count}人感兴趣`}</Text>
  </LinearGradient>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    marginVertical: 2,
    paddingRight: 8,
    borderRadius: radii.pill,
  },
  fire: { width: 12, height: 12 },
  count: { fontSize: 10, lineHeight: 16, color: '#FF701A' },
});
