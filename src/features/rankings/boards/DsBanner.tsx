/*
 * Draws the dark banner of the data science board as one SVG, with its titles, a row of columns
 * and a ringed question mark. It takes no touches itself; DsRankList lays a button over the
 * question mark.
 */
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { WIDTH } from '#/core/device/layout';
import { GOLD } from './DetailItem';

const HEIGHT = 245;
const BEIGE = '#F6E3C5';
/**
 * The heights are the React keys too, so no two may be equal. Steps of 50 from -168 put the last
 * column at 132 to 168, which centres the seven about x = 0.
 */
const COLUMNS = [26, 44, 36, 62, 54, 84, 108];

/** Drawn from the screen's middle, so that its question mark lies under the button on every phone. */
export const DsBanner = () => (
  <Svg width={WIDTH} height={HEIGHT} viewBox={`${-WIDTH / 2} 0 ${WIDTH} ${HEIGHT}`}>
    <Rect x={-WIDTH / 2} width={WIDTH} height={HEIGHT} fill="#1B1A22" />
    <G opacity={0.16} fill={GOLD}>
      {COLUMNS.map((height, at) => (
        <Rect key={height} x={at * 50 - 168} y={HEIGHT - height} width={36} height={height} />
      ))}
    </G>
    <G fill={BEIGE} textAnchor="middle" fontFamily="sans-serif">
      <Text y={120} fontSize={28} fontWeight="bold">
        美国顶级项目
      </Text>
      <Text y={157} fontSize={28} fontWeight="bold">
        DS榜单
      </Text>
      <Text x={75} y={151.5} fontSize={12}>
        ?
      </Text>
      <Text y={196} fontSize={12} opacity={0.7}>
        DATA SCIENCE
      </Text>
    </G>
    <Circle cx={75} cy={147} r={8} fill="none" stroke={BEIGE} />
    <Path d="M-100 192h44M56 192h44" stroke={GOLD} />
  </Svg>
);
