/*
 * Draws one school of the followed list as a card: a band with logo and name, then a block for
 * each programme with its followed types. It keeps no state and sends no requests; a press only
 * hands the programme to one of the parent's callbacks. The list screen uses `followedTypes` too,
 * so the types shown here and those preselected in the editor come from the same filter.
 */
import { StyleSheet } from 'react-native';
import { isSet } from '#/core/values/isSet';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { CalendarPicture } from '../CalendarPicture';
import type { CalendarFollowedSchool, FollowedProgramme } from '../records';

type Props = {
  data: CalendarFollowedSchool;
  /**
   * Gets the programme alone. The parent adds the school's id from the row it is rendering.
   */
  editMajor: (programme: FollowedProgramme) => void;
  /**
   * Only asks for the removal: the block stays until the parent passes new data.
   */
  onRemove: (programme: FollowedProgramme) => void;
};

/**
 * Keeps the server's order. A programme without `events` gives an empty array, so callers can map
 * over the result without a check.
 */
export const followedTypes = ({ events }: FollowedProgramme) =>
  events?.filter(({ followed }) => isSet(followed)) ?? [];

/**
 * A school without `majors` shows just its band. The dividing line goes above each programme
 * except the first: of three, those at index 1 and 2 get it. The types and the edit icon form one
 * press area, so a programme with no followed type can still be opened for editing through the
 * icon.
 */
export const UnivMajorItem = ({ data, editMajor, onRemove }: Props) => (
  <PlainView style={styles.card}>
    <PlainView style={styles.band}>
      <CacheImage source={{ uri: data.univ_logo }} resizeMode="contain" style={styles.logo} />
      <PlainText style={styles.school}>{data.univ_name}</PlainText>
    </PlainView>
    {data.majors?.map((programme, index) => (
      <PlainView key={programme.major_id} style={[styles.programme, index > 0 && styles.ruled]}>
        <PlainView style={styles.line}>
          <PlainText style={styles.name}>{programme.major_cname}</PlainText>
          <Touchable hitSlop={10} onPress={() => onRemove(programme)}>
            <PlainText style={styles.remove}>移除关注</PlainText>
          </Touchable>
        </PlainView>
        <Touchable onPress={() => editMajor(programme)} style={styles.types}>
          {followedTypes(programme).map(({ id, type_name }) => (
            <PlainView key={id} style={styles.type}>
              <CalendarPicture name="icon-yes" width={12} />
              <PlainText style={styles.typeName}>{type_name}</PlainText>
            </PlainView>
          ))}
          <CalendarPicture name="icon-edit" alt="编辑" width={14} />
        </Touchable>
      </PlainView>
    ))}
  </PlainView>
);

/**
 * The card's hidden overflow cuts the coloured band to the rounded corners. `flex: 1` on `school`
 * and `name` gives them the width that is left, so a long name wraps instead of pushing the remove
 * text out of the line.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 10,
    overflow: 'hidden',
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: colors.brandSoft,
  },
  logo: { width: 25, height: 25 },
  school: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  programme: { marginHorizontal: 12, paddingTop: 12 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  line: { flexDirection: 'row', gap: 12 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  remove: { fontSize: 12, lineHeight: 20, color: colors.faint },
  types: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    paddingTop: 8,
    paddingBottom: 12,
  },
  type: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  typeName: { fontSize: 12, lineHeight: 17, color: colors.text },
});
