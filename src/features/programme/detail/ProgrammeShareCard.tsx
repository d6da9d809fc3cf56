/*
 * Draws the card that stands for a programme when it is shared: a picture, up to three tags, the
 * duration and fee, and a button-like footer. The parent passes a `PictureHandle` ref, which goes
 * straight to `MiniProgramShareCard`, and decides through `showsFee` whether the fee may appear.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAmerican } from '#/api/regions';
import { SmallTag } from '#/ui/detail/SmallTag';
import { MiniProgramShareBtn } from '#/ui/pictures/MiniProgramShareBtn';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { MajorInfo } from '../records';
import { amountText } from './programmeTexts';

type Props = { ref: Ref<PictureHandle>; info: MajorInfo; showsFee: boolean };

export function ProgrammeShareCard({ ref, info, showsFee }: Props) {
  const { base, attach_share, edu_years, edu_fee, project } = info;
  // American programmes get an empty faculty tag. Elsewhere the name is cut after ten characters
  // in the JSX, so one of 12 characters shows its first 10 and three dots.
  const faculty = isAmerican(base?.country_id) ? '' : (base?.school_name ?? '');
  // The structured fee wins. Without it, the text of the item named `项目学费` in the basic items is
  // used, and if that is absent too, the fee is left out.
  const fee = edu_fee
    ? amountText(edu_fee)
    : project?.find(({ name }) => name === '项目学费')?.value;
  // An `Amount` with neither value nor unit becomes an empty string, which the render skips just
  // like a missing one.
  const facts = [
    ['项目时长', edu_years && amountText(edu_years)],
    ['项目学费', showsFee && fee],
  ] as const;

  return (
    <MiniProgramShareCard ref={ref}>
      <SizedPicture
        source={attach_share || info.school?.imageurl || 'orv-app/univ/default-share-logo.png'}
        width={250}
        height={120}
        contentFit={attach_share ? 'cover' : 'contain'}
      />
      <View style={styles.row}>
        <SmallTag text={base?.cname_cate} />
        <SmallTag text={base?.major_detail_name} />
        <SmallTag text={faculty.length > 10 ? `${faculty.slice(0, 10)}...` : faculty} />
      </View>
      <View style={styles.row}>
        {facts.map(([label, value]) =>
          value ? (
            <Text key={label} numberOfLines={1} style={styles.label}>
              {label}
              <Text style={styles.value}>{` ${value} `}</Text>
            </Text>
          ) : null,
        )}
      </View>
      <MiniProgramShareBtn text="一键查看申请要求" />
    </MiniProgramShareCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, height: 17, marginTop: 5, paddingHorizontal: 6 },
  label: { fontSize: 11, lineHeight: 17, color: colors.faint },
  value: { fontWeight: '600', color: colors.title },
});
