/*
 * Lists a university's facts as rows of a label and a value. Plain values go to Fact as text,
 * while the website and the memberships pass their own children. Pressing a membership posts a
 * click and opens an article; the website goes through useOpenWebsite, which is given the same
 * analytics function.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useOpenWebsite } from '#/ui/detail/useOpenWebsite';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { UnivBaseInfo } from './UnivBaseInfo';

type Props = { baseInfo: UnivBaseInfo; postAnalyticsData: PostRecord };

/** A university's names, site, memberships and address. */
export function Facts({ baseInfo, postAnalyticsData }: Props) {
  const { univ_abbname, univ_url, univ_tagurl, address } = baseInfo;

  const openSite = useOpenWebsite(postAnalyticsData);
  // The tag's text goes into the record as the module name, beside the article's id.
  const openTag = (id: number, tag: string) => {
    postAnalyticsData({ button_id: ClickTypes.SchoolTag, related_id: id, module_name: tag });
    newRouteTo(addressTo('article', { id }));
  };

  // The two name rows are drawn even when their value is missing; the other rows are left out when
  // theirs is empty.
  return (
    <View style={styles.lines}>
      <Fact label="中  文  名" value={baseInfo.univ_name} />
      <Fact label="外  文  名" value={baseInfo.univ_ename} />
      {univ_abbname ? <Fact label="简        称" value={univ_abbname} /> : null}
      {univ_url ? (
        <Fact label="学校官网">
          <Text numberOfLines={1} style={[styles.text, styles.value]}>
            {univ_url}
          </Text>
          <Touchable hitSlop={8} onPress={() => openSite(univ_url)} style={styles.visit}>
            <Text style={[styles.text, styles.link]}>立即前往</Text>
            <ChevronRight size={13} color={colors.brand} />
          </Touchable>
        </Fact>
      ) : null}
      {univ_tagurl?.length ? (
        <Fact label="学校特色">
          <View style={[styles.lines, styles.value]}>
            {univ_tagurl.map(({ tag, id }) => {
              // Carries its own key because, for a tag without an id, this Text is itself the item
              // returned from the map. Keys are the tag texts, so they must differ within one
              // university.
              const line = (
                <Text key={tag} style={styles.text}>
                  <Text style={isSet(id) ? styles.link : undefined}>{tag}</Text> 成员
                </Text>
              );
              // Only a tag with an id has an article to open, so only that one is wrapped in a
              // Touchable and coloured as a link.
              return isSet(id) ? (
                <Touchable key={tag} onPress={() => openTag(id, tag)}>
                  {line}
                </Touchable>
              ) : (
                line
              );
            })}
          </View>
        </Fact>
      ) : null}
      {address ? <Fact label="学校地址" value={address} /> : null}
    </View>
  );
}

type FactProps = { label: string; value?: string | null; children?: ReactNode };

/**
 * Children win over value, which is used only when children are null or undefined.
 */
const Fact = ({ label, value, children }: FactProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.label]}>{label}</Text>
    {children ?? <Text style={[styles.text, styles.value]}>{value}</Text>}
  </View>
);

/**
 * The label's fixed width of 70 makes the values of all rows start at the same place, and flex: 1
 * gives them the rest of the row.
 */
const styles = StyleSheet.create({
  lines: { gap: 10 },
  row: { flexDirection: 'row' },
  text: { fontSize: 13, lineHeight: 19, color: colors.title },
  label: { width: 70, color: colors.faint },
  value: { flex: 1 },
  link: { color: colors.brand },
  visit: { flexDirection: 'row', alignItems: 'center', marginLeft: 10 },
});
