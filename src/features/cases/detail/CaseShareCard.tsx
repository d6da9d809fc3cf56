/*
 * Lays out a picture card for a case: the offer image cropped to a strip, the name beside a year
 * tag, one line of background and a button-like label. The ref goes straight to
 * MiniProgramShareCard, so whoever holds it works with that component's PictureHandle. The image's
 * size must be known before the picture is drawn, while the texts don't wait for it.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { isSet } from '#/core/values/isSet';
import { SmallTag } from '#/ui/detail/SmallTag';
import { MiniProgramShareBtn } from '#/ui/pictures/MiniProgramShareBtn';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import { Picture } from '#/ui/pictures/Picture';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { CaseDetail } from './CaseDetail';

const CARD_WIDTH = 250;

export function CaseShareCard({ ref, detail }: { ref: Ref<PictureHandle>; detail: CaseDetail }) {
  const { cuniv_news, cmajr_news, gpa_score } = detail;
  const offer = optimizedImage(detail.avatar_news, { width: CARD_WIDTH });
  // An empty address is passed as null. Until a size is there the strip stays blank at its fixed
  // height of 118, so the rows below don't move. A 1000 by 1400 image is then drawn 250 wide and
  // 350 high, and only its top 118 shows.
  const size = usePictureSize(offer || null);

  return (
    <MiniProgramShareCard ref={ref}>
      <View style={styles.strip}>
        {size && (
          <Picture
            source={offer}
            style={{ width: CARD_WIDTH, height: (CARD_WIDTH * size.height) / size.width }}
          />
        )}
      </View>
      <View style={styles.row}>
        <Text style={styles.name}>{detail.cname_news}</Text>
        <SmallTag text={detail.year_aply} />
      </View>
      <Text numberOfLines={1} style={styles.background}>
        {`${cuniv_news ?? ''}${cmajr_news ? `/${cmajr_news}` : ''}${isSet(gpa_score) ? `/均分${gpa_score}` : ''}`}
      </Text>
      <MiniProgramShareBtn text="一键查看背景经历" />
    </MiniProgramShareCard>
  );
}

const styles = StyleSheet.create({
  strip: { height: 118, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 18,
    marginTop: 6,
    marginLeft: 6,
  },
  name: { fontSize: 13, fontWeight: '600', color: colors.title },
  background: { marginTop: 4, marginLeft: 6, fontSize: 11, lineHeight: 17, color: colors.text },
});
