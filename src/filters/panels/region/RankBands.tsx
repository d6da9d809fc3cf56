import { StyleSheet, View } from 'react-native';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { CHIP_WIDTH } from '#/filters/frame/PanelKind';
import { RankTypeList } from '#/filters/listFilterTables';
import type { RankBrand } from '#/filters/types';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import type { RankTap } from './rankChoice';

/** Of the buttons' pictures. */
const SHAPE = 107 / 66;

type Props = {
  /** Whose bands are shown; without one there are none. */
  brand?: RankBrand;
  rank_params: string;
  onTap: (tap: RankTap) => void;
  buttonWidth?: number;
  chipWidth?: number;
};

/** The rankings as buttons, and under them the bands of one. */
export function RankBands({
  brand,
  rank_params,
  onTap,
  buttonWidth = CHIP_WIDTH,
  chipWidth,
}: Props) {
  const size = { width: buttonWidth, height: buttonWidth / SHAPE };
  return (
    <>
      <View style={styles.buttons}>
        {RankTypeList.map(({ key, name, img, selectImg }) => {
          const isCurrent = key === brand?.key;
          return (
            <Touchable
              key={key}
              role="radio"
              aria-checked={isCurrent}
              aria-label={name}
              onPress={() => onTap({ brand: key })}
            >
              <CacheImage source={{ uri: img }} style={size} />
              {/* Both are there from the start, so that no button is empty while its other picture loads. */}
              <View style={[StyleSheet.absoluteFill, !isCurrent && styles.hidden]}>
                <CacheImage source={{ uri: selectImg }} style={size} />
              </View>
            </Touchable>
          );
        })}
      </View>
      {brand && (
        <Chips
          options={brand.child}
          isChosen={({ key }) => holds(rank_params, key)}
          onPress={({ key }) => onTap({ band: key })}
          width={chipWidth}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10 },
  hidden: { opacity: 0 },
});
