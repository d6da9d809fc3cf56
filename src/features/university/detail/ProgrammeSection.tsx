/*
 * Shows the first few programmes of a university and, when there are more, a search button and a
 * button for the full list. Both buttons go through openSchoolMajorList, which posts the click and
 * opens the list page with the first adviser's details. A press on a row is passed to
 * openProgramme instead.
 */
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { MajorItemB } from '#/cards/programmes/MajorItemB';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { BoothAdviser } from '#/ui/detail/FooterConsultantAB';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { Search } from '#/ui/icons';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { openProgramme } from '../openProgramme';
import type { UnivBaseInfo } from './UnivBaseInfo';

type Props = {
  id: Id;
  baseInfo: UnivBaseInfo;
  majors: readonly MajorListRow[];
  postAnalyticsData: PostRecord;
};

const FEW = 4;

/** Only this much of a consultant goes into an address. */
function handedOver(adviser: BoothAdviser) {
  // Picking the fields by name keeps everything else in the adviser out of the address; a field
  // that the list page comes to need must be added in both lines.
  const { id, name, position, level, ava, talk_number, booth_record_id, exclusive_id } = adviser;
  return { id, name, position, level, ava, talk_number, booth_record_id, exclusive_id };
}

export function ProgrammeSection({ id, baseInfo, majors, postAnalyticsData }: Props) {
  const shown = majors.slice(0, FEW);
  // Made from the ids in the order of `shown`, so keys[index] below belongs to the row at that
  // index.
  const keys = uniqueKeys(shown.map((major) => major.id));
  // Exactly 4 programmes give four rows and no buttons. With 5, four rows are shown, and both the
  // search and a button that counts all 5 appear.
  const hasMore = majors.length > FEW;

  // The two callers differ only in the button id and module name they record; the page they open
  // is the same.
  const openSchoolMajorList = (button_id: number, module_name: string) => {
    const adviser = baseInfo.booth_adviser?.[0];
    const name = `${baseInfo.univ_name ?? ''}专业列表`;
    // Without an adviser an empty text is handed over, so the query has the same three fields
    // either way.
    const adviserData = adviser ? handedOver(adviser) : '';
    postAnalyticsData({ button_id, module_name });
    newRouteTo(addressTo('schoolmajorlist', { id, name, adviserData }));
  };

  const search = hasMore && (
    <Touchable
      aria-label="搜索专业"
      hitSlop={8}
      onPress={() => openSchoolMajorList(ClickTypes.Search, 'b版本搜索')}
      style={styles.search}
    >
      <Search size={19} color={colors.title} />
    </Touchable>
  );
  // `search` is false when there is nothing more to find, and the box then gets no button on its
  // right.
  return (
    <SectionBox title="专业列表" right={search}>
      {shown.map((major, index) => (
        <MajorItemB
          key={keys[index]}
          data={major}
          onPress={(major) => openProgramme(major, ClickTypes.MajorDetail, postAnalyticsData)}
          style={index === 0 && styles.first}
        />
      ))}
      {hasMore && (
        <SeeAllButton
          label={`查看全部${majors.length}个专业`}
          onPress={() => openSchoolMajorList(ClickTypes.ViewAllMajor, 'b版本查看全部专业')}
        />
      )}
    </SectionBox>
  );
}

/**
 * Only the row at index 0 gets `first`, which removes its top margin so that it sits directly
 * under the title.
 */
const styles = StyleSheet.create({
  search: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  first: { marginTop: 0 },
});
