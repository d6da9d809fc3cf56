import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { adaptW } from '#/core/device/layout';

const STROKE = adaptW(1.5);

type Props = { style: ViewStyle & { width: number; height: number }; children: ReactNode };

/** The toolkit's own dashes differ from phone to phone. */
export const DashedBorder = ({ style, children }: Props) => (
  <View style={style}>
    <Svg width={style.width} height={style.height} style={StyleSheet.absoluteFill}>
      <Rect
        x={STROKE / 2}
        y={STROKE / 2}
        width={style.width - STROKE}
        height={style.height - STROKE}
        rx={adaptW(8)}
        fill="none"
        stroke="#899EC2"
        strokeWidth={STROKE}
        strokeDasharray={[adaptW(8), adaptW(4)]}
      />
    </Svg>
    {children}
  </View>
);
