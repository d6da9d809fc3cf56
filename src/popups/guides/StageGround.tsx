/*
 * Draws two still backdrops: a gradient with a vector scene for the whole window, and a pale
 * gradient for the panel in it. Both are placed absolutely, so they take no room in the layout and
 * have to come before the content they lie behind.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { colors } from '#/ui/theme';

/** Sky with a paper plane, behind the whole question. */
export const StageGround = () => (
  <>
    <LinearGradient colors={['#5F8FFF', '#A9C6FF']} style={StyleSheet.absoluteFill} />
    <Svg width="100%" height="100%" viewBox="0 0 375 812" style={styles.sky}>
      <Circle cx={330} cy={120} r={110} fill="white" opacity={0.12} />
      <Circle cx={20} cy={620} r={130} fill="white" opacity={0.12} />
      <Path
        d="M-10 78q60 30 118-14"
        stroke="white"
        strokeWidth={2}
        strokeDasharray="5 6"
        fill="none"
        opacity={0.7}
      />
      <Path d="M104 62l44-20-18 38-8-12z" fill="white" />
    </Svg>
  </>
);

/**
 * The gradient ends at 30% of the height; below that the panel is plain `colors.white`.
 */
export const StagePanelGround = () => (
  <LinearGradient
    colors={['#E3EDFF', colors.white]}
    end={{ x: 0.5, y: 0.3 }}
    style={styles.panel}
  />
);

const styles = StyleSheet.create({
  sky: { position: 'absolute' },
  panel: { ...StyleSheet.absoluteFill, borderRadius: 20 },
});
