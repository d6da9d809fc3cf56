/*
 * Draws the top of a case page: title, date, the programme badge and the collections that hold the
 * case, then the admission facts below. It hands its props on unchanged to AdmissionFacts, and
 * both navigate through the same go.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { HEIGHT_HEADER } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { SectionBox } from '#/ui/detail/SectionBox';
import { Layers } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { AdmissionFacts } from './AdmissionFacts';
import { openCollection } from './openCollection';
import type { SectionProps } from './SectionProps';

export function CaseHead(props: SectionProps) {
  const { detail, go } = props;
  // The prefix is asked for at the press, not at import, so the address uses the value of that
  // moment. go takes this ready address as it is, without addressTo.
  const openNerin = () => go(`${IntegralUrlPrefix()}/nerin`, { button_id: ClickTypes.Nerin });

  // The collections box appears only with at least one tag. A tag's key is its id, or tag_id when
  // the id is missing or empty, as either name may carry it; the whole tag goes to openCollection
  // for the same reason.
  return (
    <>
      <SectionBox style={styles.top}>
        <Text role="heading" style={styles.title}>{`${detail.title_news ?? ''} `}</Text>
        <View style={styles.dateLine}>
          <Text style={styles.date}>{detail.time_news}</Text>
          {isSet(detail.is_nerin) && (
            <Touchable aria-label="Nerin计划" hitSlop={8} onPress={openNerin}>
              <SizedPicture source="orv-app/case/nerin.png" width={84} height={22} />
            </Touchable>
          )}
        </View>
        {detail.tags?.length ? (
          <View style={styles.collections}>
            <View style={styles.row}>
              <Layers size={14} color={colors.text} />
              <Text style={styles.label}>收录于合集</Text>
            </View>
            <View style={[styles.row, styles.tags]}>
              {detail.tags.map((tag) => (
                <Touchable key={tag.id || tag.tag_id} onPress={() => openCollection(tag, go)}>
                  <Text style={styles.tag}>{`#${tag.tag_name ?? ''}`}</Text>
                </Touchable>
              ))}
            </View>
          </View>
        ) : null}
      </SectionBox>
      <AdmissionFacts {...props} />
    </>
  );
}

/**
 * The first box starts at the top edge of the page, so it has square upper corners and a padding
 * that brings the title 8 below the header. In tags, columnGap and rowGap override the gap of 5
 * from row: labels stand 14 apart, and wrapped lines are spaced by their line height alone.
 */
const styles = StyleSheet.create({
  top: {
    paddingTop: HEIGHT_HEADER + 8,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  title: { fontSize: 21, lineHeight: 30, fontWeight: '600', color: colors.title },
  dateLine: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 8,
  },
  date: { fontSize: 12, lineHeight: 22, color: colors.faint },
  collections: { marginTop: 10, padding: 10, borderRadius: radii.m, backgroundColor: colors.page },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: colors.title },
  tags: { flexWrap: 'wrap', columnGap: 14, rowGap: 0, marginTop: 2 },
  tag: { fontSize: 13, lineHeight: 26, color: colors.brand },
});
