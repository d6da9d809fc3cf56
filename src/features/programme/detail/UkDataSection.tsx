/*
 * Shows the newest yearly figures for Chinese applicants to a programme: applications, admissions
 * and the admission rate. The three boxes are built from one list, each over its own background
 * picture. The whole block and the button below it share one handler, which records the tap and
 * opens the figures for the programme's `id`.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { openUkFigures, UK_FIGURES_SOURCE } from '#/cards/programmes/ukFigures';
import { PD_14, WIDTH } from '#/core/device/layout';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { SectionProps } from './SectionProps';

/**
 * A third of the width left after the side paddings and the two gaps of 8 in `styles.boxes`, which
 * make up the 16. With a `WIDTH` of 390 and a `PD_14` of 14 that is (390 − 28 − 16) / 3, about
 * 115. Changing the gap or the number of boxes means changing this too. The picture and its box
 * both use this size, so they coincide.
 */
const BOX = { width: (WIDTH - 2 * PD_14 - 16) / 3, height: 68 };

export function UkDataSection({ id, info, postAnalyticsData }: SectionProps) {
  const data = info.newest_apply_info ?? {};
  // The order matters, as the position also picks the background, from `major-apply-bg-1` to
  // `major-apply-bg-3`. The loose comparison with null catches undefined as well but lets a rate
  // of 0 through, which reads `0%`; a missing rate leaves the figure blank.
  const figures = [
    ['申请数', data.apply_count_cn],
    ['录取数', data.admission_count_cn],
    ['录取率', data.accept_rate_cn == null ? '' : `${data.accept_rate_cn}%`],
  ];
  const open = () => {
    postAnalyticsData({ button_id: ClickTypes.ApplyDataDetail, related_id: id });
    openUkFigures(id);
  };

  return (
    <SectionBox title="申录数据">
      <Touchable onPress={open} style={styles.parts}>
        <Text style={styles.year}>{`${data.particular_year ?? ''}年中国学生申录数据`}</Text>
        <View style={styles.boxes}>
          {figures.map(([label, figure], index) => (
            <View key={label} style={styles.box}>
              <SizedPicture
                source={`orv-app/univ/major-apply-bg-${index + 1}.png`}
                {...BOX}
                style={styles.ground}
              />
              <Text style={styles.figure}>{figure}</Text>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
        <Text style={styles.source}>{UK_FIGURES_SOURCE}</Text>
      </Touchable>
      <SeeAllButton label="查看历年申录数据" onPress={open} />
    </SectionBox>
  );
}

/**
 * `ground` is positioned absolutely so that the picture takes no room in the column, leaving the
 * figure and label centred over it.
 */
const styles = StyleSheet.create({
  parts: { gap: 10 },
  year: { fontSize: 14, lineHeight: 20, color: colors.title },
  boxes: { flexDirection: 'row', gap: 8 },
  box: { ...BOX, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute', borderRadius: radii.m },
  figure: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  label: { fontSize: 12, lineHeight: 17, color: colors.text },
  source: { fontSize: 11, lineHeight: 17, color: colors.faint },
});
