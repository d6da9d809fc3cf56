import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

/** Behind the title of a course list, on its screen and on its share card. */
export const SkyGround = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <LinearGradient
    colors={['#B5DCFA', '#D9EAFE', '#F1F8FF']}
    locations={[0.0902, 0.8445, 0.9816]}
    start={{ x: 1, y: 0 }}
    end={{ x: 0, y: 1 }}
    style={style}
  >
    {children}
  </LinearGradient>
);
