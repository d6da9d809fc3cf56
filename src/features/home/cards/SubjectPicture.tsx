import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { colors } from '#/ui/theme';
import { CARD_WIDTH } from './cardWidth';

type Props = {
  info: WaterfallItem;
  height: number;
  quality?: number;
  /** Over the picture. */
  children?: ReactNode;
};

const chosen = new WeakMap<readonly string[], string | undefined>();

/** One throw for each list: a card that was scrolled away comes back with the picture that it had. */
function oneOf(list: readonly string[]) {
  if (!chosen.has(list)) {
    const pictures = list.filter(Boolean);
    chosen.set(list, pictures[Math.floor(Math.random() * pictures.length)]);
  }
  return chosen.get(list);
}

/** One picture of a school or programme, and where that is. */
export function SubjectPicture({ info, height, quality, children }: Props) {
  const { pic_list, area_text } = info;
  const picture = pic_list && oneOf(pic_list);

  return (
    <PlainView style={[styles.box, { height }]}>
      {picture && (
        <Picture
          source={optimizedImage(picture, { width: CARD_WIDTH, height, quality })}
          style={StyleSheet.absoluteFill}
        />
      )}
      {Boolean(area_text) && (
        <PlainView style={styles.bar}>
          <Picture source={PIN} style={styles.pin} />
          <PlainText numberOfLines={1} style={styles.place}>
            {area_text}
          </PlainText>
        </PlainView>
      )}
      {children}
    </PlainView>
  );
}

const PIN = contentUrl('orv-app/home/location.png');

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F0F2F5' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 35,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingHorizontal: 10,
    paddingBottom: 6,
    backgroundImage: 'linear-gradient(180deg, transparent, rgba(168, 168, 168, 0.19), #4A4A4A)',
  },
  pin: { width: 8, height: 9, marginBottom: 3 },
  place: { flex: 1, fontSize: adaptW(10), lineHeight: 15, color: colors.white },
});
