import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import { HighLightText } from '../HighLightText';
import { SchoolLogo } from '../SchoolLogo';
import { placeText } from '../schools/placeText';
import { RankBadge } from '../schools/RankBadge';
import { texts } from '../texts';
import type { FeatureTag } from './featureTag';
import type { MajorListRow } from './MajorListRow';
import { ProgrammeNote } from './ProgrammeNote';
import { rowStyles } from './rowStyles';

type Props = {
  data: MajorListRow;
  onPress: (id: Id) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** A card, a row with a line under it, or one without. */
  frame?: 'card' | 'ruled' | 'plain';
  height?: number;
  style?: StyleProp<ViewStyle>;
  logoSize?: number;
  tag?: FeatureTag;
  /** Without it there is no badge. */
  rank?: { sort_name?: string | null; sort?: Id | null };
  /** Without them there is no line for them. */
  chips?: readonly string[];
  keyword?: string;
  showsFlag: boolean;
  showsFee: boolean;
  /** Where duration and fee stand, seen from the place. Under it they have longer names. */
  facts?: 'beside' | 'under';
  /** Whether the server's notes show, and the digits of the first stand out. */
  notes?: 'plain' | 'marked';
  /** Between the facts and the notes. */
  children?: ReactNode;
};

/** A programme among those of other universities. The lists' own rows say what it shows. */
export function ProgrammeRow({
  data,
  onPress,
  onLayout,
  frame = 'card',
  height,
  style,
  logoSize,
  tag,
  rank,
  chips,
  keyword,
  showsFlag,
  showsFee,
  facts = 'beside',
  notes,
  children,
}: Props) {
  const { edu_years, edu_fee, flag } = data;
  const { personalization_first_value: first, personalization_second_value: second } = data;
  const hasFacts = Boolean(edu_years || edu_fee);
  const prefix = facts === 'under' ? '项目' : '';
  const besideBadge = rank && styles.besideBadge;

  const durationAndFee = (
    <>
      <PlainText
        style={[texts.body, rowStyles.keeps]}
      >{`${prefix}时长 ${edu_years || '/'}`}</PlainText>
      {showsFee && (
        <>
          <PlainView style={rowStyles.divider} />
          <PlainText numberOfLines={1} style={[texts.body, styles.fee]}>
            {`${prefix}学费 ${edu_fee || '/'}`}
          </PlainText>
        </>
      )}
    </>
  );

  return (
    <Touchable
      activeOpacity={0.7}
      onPress={() => onPress(data.id)}
      onLayout={onLayout}
      style={[styles.row, FRAMES[frame], { height }, style]}
    >
      <PlainView>
        <SchoolLogo uri={data.univ_logo} size={logoSize} />
        {tag && (
          <Picture
            source={contentUrl(`orv-app/univ-list/major-tag-${tag.name}.png`)}
            style={[styles.tag, { width: tag.width }]}
          />
        )}
      </PlainView>
      <PlainView style={styles.texts}>
        <PlainText numberOfLines={1} style={[texts.title, besideBadge]}>
          <HighLightText
            text={`${data.univ_name ?? ''}${data.major_cname ?? ''}`}
            keyword={keyword}
          />
        </PlainText>
        <PlainText numberOfLines={1} style={[texts.note, besideBadge]}>
          {data.major_ename}
        </PlainText>
        {chips && <ChipLine texts={chips} />}
        <PlainView style={rowStyles.line}>
          {showsFlag && flag ? <Picture source={flag} style={styles.flag} /> : null}
          <PlainText numberOfLines={1} style={[texts.body, styles.place]}>
            {placeText(data.country_name, data.city)}
          </PlainText>
          {hasFacts && facts === 'beside' && (
            <>
              <PlainView style={rowStyles.divider} />
              {durationAndFee}
            </>
          )}
        </PlainView>
        {hasFacts && facts === 'under' && (
          <PlainView style={rowStyles.line}>{durationAndFee}</PlainView>
        )}
        {children}
        {notes && first ? (
          <ProgrammeNote icon="case-count" text={first} marksDigits={notes === 'marked'} />
        ) : null}
        {notes && second ? <ProgrammeNote icon="status" text={second} /> : null}
        {rank && <RankBadge {...rank} />}
      </PlainView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  plain: { paddingVertical: 12, backgroundColor: colors.white },
  rule: { borderBottomWidth: 1, borderColor: '#F1F0F5' },
  tag: { position: 'absolute', top: -7, left: -2, height: 14 },
  texts: { flex: 1, gap: 1 },
  besideBadge: { marginRight: 40 },
  flag: { width: 14, height: 9 },
  place: { flexShrink: 100_000 },
  /** The place alone gives way: a fee cut within its figure reads as another fee. */
  fee: { flexGrow: 1, flexShrink: 1 },
});

const FRAMES = { card: rowStyles.card, ruled: [styles.plain, styles.rule], plain: styles.plain };
