import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BtResearch } from '../records';

const FULL = { word: '已满额', ground: ['#FF6B5E', colors.danger] } as const;
const RECOMMENDED = { word: '推荐', ground: ['#FFB14A', '#FF7A2F'] } as const;

type Props = { project: BtResearch; width: number; height: number };

/** A project's picture with the badge in its corner. */
export function ProjectCover({ project: { bgpic, isfull, toprec }, width, height }: Props) {
  const badge = (Number(isfull) === 1 && FULL) || (Number(toprec) === 1 && RECOMMENDED);
  return (
    <View>
      <SizedPicture source={bgpic} width={width} height={height} />
      {badge && (
        <LinearGradient
          colors={badge.ground}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.badge}
        >
          {badge === RECOMMENDED && (
            <View style={styles.disc}>
              <SizedPicture source="mobile/default/zan.png" width={9} />
            </View>
          )}
          <Text style={styles.word}>{badge.word}</Text>
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 7,
    borderBottomRightRadius: radii.m,
  },
  disc: { padding: 2, borderRadius: radii.pill, backgroundColor: colors.white },
  word: { fontSize: 11, lineHeight: 20, fontWeight: '500', color: colors.white },
});
