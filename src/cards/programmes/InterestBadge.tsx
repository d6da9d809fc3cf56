import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { colors, radii } from '#/ui/theme';

/** How many are interested in a programme. */
export const InterestBadge = ({ count }: { count: string }) => (
  <PlainView style={styles.pill}>
    <Picture source={contentUrl('orv-app/common/fire.png')} style={styles.fire} />
    <PlainText style={styles.count}>{`${count}人感兴趣`}</PlainText>
  </PlainView>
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
    backgroundImage: 'linear-gradient(90deg, #FFEFE300, #FFEFE3)',
  },
  fire: { width: 7, height: 9 },
  count: { fontSize: 10, lineHeight: 16, color: colors.accent },
});
