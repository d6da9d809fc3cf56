import { View } from 'react-native';
import { UnivItemSkeleton } from '#/cards/schools/UnivItemSkeleton';
import { colors } from '#/ui/theme';

const ROWS = Array.from({ length: 10 }, (_, place) => place);

/** Stands for a first page that is on its way. */
export const SkeletonRows = () => (
  <View role="progressbar" style={{ backgroundColor: colors.white }}>
    {ROWS.map((place) => (
      <UnivItemSkeleton key={place} />
    ))}
  </View>
);
