/*
 * Draws a post in two parts, both fed by one full record and neither holding state. `PostHead`
 * gives the title and the short facts, each through `Fact`, and `PostSections` gives the company
 * and the long texts. In both, `isReferral` decides what differs: a referral's date reads 发布 and
 * comes with a duration, while a company's post reads 截止 and may have a project section.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { SmallTag } from '#/ui/detail/SmallTag';
import { Clock, GraduationCap, MapPin } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Paragraph, Section } from '../frame/Section';
import { CompanyLogo } from './CompanyLogo';
import { type InternshipDetailRecord, isReferral } from './records';

/**
 * The record must be complete: `session`, `company_type_format` and `profile` are joined or mapped
 * without a check, so a null there would throw while drawing.
 */
type Props = { post: InternshipDetailRecord };

/**
 * The line icons take both values by spreading; the duration's picture takes the size as its
 * width, so all the facts' texts start at the same distance from the edge.
 */
const ICON = { size: 16, color: colors.faint };

const Fact = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <View style={styles.row}>
    {icon}
    <Text style={styles.fact}>{text}</Text>
  </View>
);

/** What everybody may read of a post. */
export const PostHead = ({ post }: Props) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.job}>
      {post.job_name}
    </Text>
    <Text style={styles.majors}>适用专业：{post.sub_cate_format}</Text>
    <Fact
      icon={<Clock {...ICON} />}
      text={`${post.internship_time} ${isReferral(post) ? '发布' : '截止'}`}
    />
    <Fact icon={<GraduationCap {...ICON} />} text={post.session.join('/')} />
    {isReferral(post) && (
      <Fact
        icon={<SizedPicture source="assets/compete-time.png" width={ICON.size} />}
        text={Number(post.duration) ? `${post.duration}个月` : '不限时长'}
      />
    )}
    <Fact icon={<MapPin {...ICON} />} text={post.area_name} />
  </View>
);

/**
 * An optional section is left out when its text is exactly ''. A null would pass these tests and
 * leave a title above an empty paragraph, so missing texts have to be turned into '' beforehand.
 * 岗位职责 has no such test and keeps its title even when empty.
 */
export const PostSections = ({ post }: Props) => (
  <>
    <Section title="公司介绍">
      <View style={styles.row}>
        <CompanyLogo uri={post.logo} size={40} />
        <View style={styles.names}>
          <Text style={styles.company}>{post.fullname}</Text>
          <Text numberOfLines={1} style={styles.site}>
            {post.site}
          </Text>
        </View>
      </View>
      <View style={[styles.row, styles.types]}>
        {post.company_type_format.map((type) => (
          <SmallTag key={type} text={type} />
        ))}
      </View>
      {post.profile.map(({ content }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is its place
        <Paragraph key={place} text={content} />
      ))}
    </Section>
    {!isReferral(post) && post.project_introduce !== '' && (
      <Section title="项目介绍">
        <Paragraph text={post.project_introduce} />
      </Section>
    )}
    <Section title="岗位职责">
      <Paragraph text={post.job_duty} />
    </Section>
    {post.job_require !== '' && (
      <Section title="岗位要求">
        <Paragraph text={post.job_require} />
      </Section>
    )}
  </>
);

/**
 * `fact` and `names` take the width that the icon or logo leaves, so long texts wrap or are cut
 * inside the row.
 */
const styles = StyleSheet.create({
  head: { gap: 10, padding: PD_20, paddingTop: 10, backgroundColor: colors.white },
  job: { fontSize: 22, lineHeight: 30, fontWeight: '600', color: colors.title },
  majors: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fact: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.text },
  names: { flex: 1 },
  company: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.title },
  site: { fontSize: 12, lineHeight: 18, color: colors.faint },
  types: { flexWrap: 'wrap' },
});
