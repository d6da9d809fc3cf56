import type { ImageSourcePropType } from 'react-native';

type LevelImages = Record<number, ImageSourcePropType>;

/** Member badges by `level_id`: 1 is V0. */
export const VipImage: LevelImages = {
  1: require('#/assets/vip/V0.png'),
  2: require('#/assets/vip/V1.png'),
  3: require('#/assets/vip/V2.png'),
  4: require('#/assets/vip/V3.png'),
  5: require('#/assets/vip/V4.png'),
  6: require('#/assets/vip/V5.png'),
};

/** What lies under an avatar on the leaderboard's podium, by `level_id`: 1 for the first and third place, 2 for the second. */
export const TopImage: Record<1 | 2, LevelImages> = {
  1: {
    1: require('#/assets/vip/1-V0.png'),
    2: require('#/assets/vip/1-V1.png'),
    3: require('#/assets/vip/1-V2.png'),
    4: require('#/assets/vip/1-V3.png'),
    5: require('#/assets/vip/1-V4.png'),
    6: require('#/assets/vip/1-V5.png'),
  },
  2: {
    1: require('#/assets/vip/2-V0.png'),
    2: require('#/assets/vip/2-V1.png'),
    3: require('#/assets/vip/2-V2.png'),
    4: require('#/assets/vip/2-V3.png'),
    5: require('#/assets/vip/2-V4.png'),
    6: require('#/assets/vip/2-V5.png'),
  },
};
