/*
 * Draws one row of a college list: the logo, both names, the rank and address, and the features as
 * a line of tags. The row is memoised, so it is drawn again only when data or onPress is a new
 * reference. A caller therefore has to keep onPress stable to gain from it, and replace a changed
 * row instead of mutating it.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { MapPin } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';

/**
 * Only the id is sure to be there. Without an address the pin goes, and without features the whole
 * line of tags goes.
 */
export type CollegeRow = {
  id: Id;
  logo?: string | null;
  college_cname?: string | null;
  college_ename?: string | null;
  rankdesc?: string | null;
  address?: string | null;
  features?: readonly string[] | null;
};

/**
 * onPress receives the id, so one handler can serve every row. A closure made for each row would
 * defeat the memo.
 */
type Props = { data: CollegeRow; onPress: (id: Id) => void };

export const SchoolItem = memo(function SchoolItem({ data, onPress }: Props) {
  // The logo is also the image's key, so a new logo mounts a new image. features is tested with a
  // ternary because an empty list joined by && would leave a bare 0 outside a text element. Each
  // feature is its own key and should occur once in a row.
  const { id, logo, address, features } = data;
  return (
    <Touchable onPress={() => onPress(id)} style={[styles.item, BaseStyle.bottomLine]}>
      <PlainView style={styles.line}>
        <CacheImage
          key={logo}
          source={{ uri: logo ?? '' }}
          resizeMode="contain"
          style={styles.logo}
        />
        <PlainView style={styles.texts}>
          <PlainText numberOfLines={1} style={styles.name}>
            {data.college_cname}
          </PlainText>
          <PlainText numberOfLines={1} style={styles.english}>
            {data.college_ename}
          </PlainText>
          <PlainView style={BaseStyle.row}>
            <PlainText numberOfLines={1} style={styles.rank}>
              {data.rankdesc}
            </PlainText>
            {address ? <MapPin size={11.5} color={colors.faint} /> : null}
            <PlainText style={styles.address}>{address}</PlainText>
          </PlainView>
        </PlainView>
      </PlainView>
      {features?.length ? (
        <PlainView style={[styles.line, styles.tags]}>
          {features.map((feature) => (
            <PlainText key={feature} style={styles.tag}>
              {feature}
            </PlainText>
          ))}
        </PlainView>
      ) : null}
    </Touchable>
  );
});

/**
 * The texts are as tall as the logo: 21 + 18 + 16 = 55 of 57, which leaves 2 to spread between the
 * three lines. The rank takes the spare width and pushes the address to the right.
 */
const styles = StyleSheet.create({
  item: { gap: 10, paddingHorizontal: PD_20, paddingVertical: 15, backgroundColor: colors.white },
  line: { flexDirection: 'row', gap: 10 },
  logo: { width: 57, height: 57 },
  texts: { flex: 1, height: 57, justifyContent: 'space-between' },
  name: { fontSize: 16, lineHeight: 21, color: colors.title },
  english: { fontSize: 14, lineHeight: 18, color: colors.faint },
  rank: { flex: 1, fontSize: 12, lineHeight: 16, color: colors.link },
  address: { marginLeft: 3, fontSize: 12, lineHeight: 16, color: colors.faint },
  tags: { flexWrap: 'wrap' },
  tag: {
    paddingHorizontal: 6,
    borderWidth: 0.5,
    borderStyle: 'solid',
    borderColor: colors.link,
    borderRadius: 3,
    fontSize: 12,
    lineHeight: 19,
    color: colors.link,
  },
});
