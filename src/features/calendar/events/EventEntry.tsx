/*
 * Draws one calendar entry: a competition as a single block with its status, a company with its
 * jobs, or a school with its programmes. The last two share a head row with ruled rows beneath it.
 * Without `fold` those rows are simply shown; with it the head becomes a button, and the caller
 * holds the open state. A programme's follow button passes its target to `onFollow`, and the new
 * status comes back through the props.
 */
import { StyleSheet } from 'react-native';
import { isSet } from '#/core/values/isSet';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { CalendarPicture } from '../CalendarPicture';
import { type CalendarEvent, COMPETITION, INTERNSHIP } from '../records';
import { itemCount } from './entries';
import type { FollowTarget } from './toggleFollow';

type Props = {
  type: number;
  entry: CalendarEvent;
  onFollow: (target: FollowTarget) => void;
  /** With it a school or company counts its rows, and shows them only while it is unfolded. */
  fold?: { isUnfolded: boolean; toggle: () => void };
};

/** A competition, a company with its jobs or a school with its programmes, on a card or in the sheet. */
export function EventEntry({ type, entry, onFollow, fold }: Props) {
  // Competitions leave here, so the code below can treat any type but `INTERNSHIP` as a school.
  // They ignore `fold`, having no rows to hide.
  if (type === COMPETITION) return <Competition entry={entry} />;
  const isCompany = type === INTERNSHIP;
  // `Number` makes 1 and '1' count alike. The flag picks the chip and also the status of the
  // company's job rows: 1 gives 名企 with the closing status, anything else, a missing value
  // included, gives 内推 with the posted one.
  const isKnown = Number(entry.internship_type) === 1;
  const Arrow = fold?.isUnfolded ? ChevronUp : ChevronDown;

  // The logo is keyed by its address, so a row reused for another school mounts a new image
  // instead of updating the old one.
  const head = (
    <>
      {isCompany ? (
        <PlainText style={[styles.chip, isKnown ? styles.yellow : styles.green]}>
          {isKnown ? '名企' : '内推'}
        </PlainText>
      ) : (
        <CacheImage
          key={entry.univ_logo}
          source={{ uri: entry.univ_logo }}
          resizeMode="contain"
          style={styles.logo}
        />
      )}
      <PlainText numberOfLines={1} style={[styles.name, styles.strong]}>
        {isCompany ? entry.company_name : entry.univ_name}
      </PlainText>
    </>
  );
  // A null or missing list gives undefined here, which React draws as nothing, so the head then
  // stands alone. The same holds for the programmes.
  const jobs = entry.jobs?.map(({ job_name }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: jobs have no id
    <PlainView key={index} style={[styles.row, styles.ruled]}>
      <PlainText numberOfLines={1} style={styles.name}>
        {job_name}
      </PlainText>
      {isKnown ? CLOSES : POSTED}
    </PlainView>
  ));
  // `follow_status` decides the badge, the button's colour and its wording together. The press
  // sends the programme as it was drawn, so the handler acts on the status that the user saw.
  const programmes = entry.majors?.map((programme) => (
    <PlainView key={programme.id} style={[styles.row, styles.ruled]}>
      {isSet(programme.follow_status) ? (
        <CalendarPicture name="follow" width={30} height={16} />
      ) : null}
      <PlainText numberOfLines={1} style={styles.name}>
        {programme.major_cname}
      </PlainText>
      <Touchable hitSlop={12} onPress={() => onFollow({ type, programme, school: entry })}>
        <PlainText style={[styles.small, !isSet(programme.follow_status) && styles.link]}>
          {isSet(programme.follow_status) ? '移除关注' : '关注专业'}
        </PlainText>
      </Touchable>
    </PlainView>
  ));

  // Having no `fold` counts as unfolded. The total comes from `itemCount`, so a school with 4
  // programmes reads 共计4个专业 even while its rows are hidden.
  return (
    <PlainView style={styles.block}>
      {fold ? (
        <Touchable aria-expanded={fold.isUnfolded} onPress={fold.toggle} style={styles.row}>
          {head}
          <PlainText
            style={styles.small}
          >{`共计${itemCount(entry)}${isCompany ? '个岗位' : '个专业'}`}</PlainText>
          <Arrow size={14} color={colors.faint} />
        </Touchable>
      ) : (
        <PlainView style={styles.row}>{head}</PlainView>
      )}
      {(fold?.isUnfolded ?? true) && (isCompany ? jobs : programmes)}
    </PlainView>
  );
}

/**
 * The entry's own `type` field, not that of its list, picks the status: 1 means that registration
 * opens, anything else that it closes. The chip may wrap below a long name, while the status stays
 * outside the wrapping part.
 */
const Competition = ({ entry }: { entry: CalendarEvent }) => (
  <PlainView style={[styles.block, styles.row]}>
    <PlainView style={styles.wrapping}>
      <PlainText style={styles.text}>{entry.name}</PlainText>
      {entry.cate_name ? (
        <PlainText style={[styles.chip, styles.green]}>{entry.cate_name}</PlainText>
      ) : null}
    </PlainView>
    {Number(entry.type) === 1 ? OPENS : CLOSES}
  </PlainView>
);

const Status = ({ color, text }: { color: string; text: string }) => (
  <PlainView style={styles.status}>
    <PlainView style={[styles.dot, { backgroundColor: color }]} />
    <PlainText style={styles.small}>{text}</PlainText>
  </PlainView>
);

/**
 * These elements never vary, so they are made once and shared by the rows. They have to stand
 * below `Status`, which is a `const` and is read as soon as the module loads; `styles` is read
 * only on rendering and may come later.
 */
const OPENS = <Status color={colors.good} text="报名开始" />;
const CLOSES = <Status color={colors.danger} text="报名截止" />;
const POSTED = <Status color={colors.brand} text="实习发布" />;

const styles = StyleSheet.create({
  block: { paddingHorizontal: 12, borderRadius: radii.m, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  wrapping: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    rowGap: 4,
  },
  logo: { width: 22, height: 22 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  strong: { fontWeight: '600' },
  small: { fontSize: 12, lineHeight: 20, color: colors.faint },
  link: { color: colors.brand },
  dot: { width: 5, height: 5, borderRadius: 3 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chip: { paddingHorizontal: 5, overflow: 'hidden', borderRadius: 3, fontSize: 10, lineHeight: 17 },
  green: { color: colors.good, backgroundColor: '#E3F7EE' },
  yellow: { color: '#B26A00', backgroundColor: '#FFF0C7' },
});
