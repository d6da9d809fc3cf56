/*
 * Loads the dialling codes in sections, draws them as one long list with sticky headings, and puts
 * the tapped one into the shared store. AcodePage holds the query and the choice, while AreaList
 * draws the sections and reports taps. The list and the column of signs beside it are built from
 * the same array, so the position of a sign is also the index of its section. Jumps rely on
 * layoutsOf giving the same heights as the styles.
 */
import { useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useAcodeStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { statusOf } from '#/ui/loading/statusOf';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AreaIndex } from './AreaIndex';
import { type Area, type AreaSection, useAcodeQuery } from './useAcodeQuery';

/**
 * These two heights are used by the styles and by layoutsOf alike. A row drawn taller than
 * ROW_HEIGHT would shift every jump below it.
 */
const HEADER_HEIGHT = 23;
const ROW_HEIGHT = 44;

/** Comes first, and has a name in place of a letter. */
const MOST_USED = '0';

const nameOf = ({ title }: AreaSection) => (title === MOST_USED ? '常用' : title);

/** Where each line stands, so that the list can jump anywhere without having drawn what lies between. */
function layoutsOf(sections: AreaSection[]) {
  let offset = 0;
  // The list counts a footer for every section, also where there is none.
  const heights = sections.flatMap(({ data }) => [HEADER_HEIGHT, ...data.map(() => ROW_HEIGHT), 0]);
  // Each line starts where the lines before it end. A first section with two areas has the heights
  // 23, 44, 44 and 0, hence the offsets 0, 23, 67 and 111, and the next heading starts at 111.
  return heights.map((length, index) => {
    const layout = { length, offset, index };
    offset += length;
    return layout;
  });
}

/** Chooses the dialling code for all phone numbers in the app. */
export function AcodePage() {
  const { setCountryCode } = useAcodeStore();
  const goBack = useGoBack();
  const query = useAcodeQuery();
  const sections = query.data;

  return (
    <Page
      header={<CustomHeader title="选择国家和地区" />}
      status={statusOf(query)}
      onRefresh={() => void query.refetch()}
    >
      {sections && sections.length > 0 && (
        <AreaList
          sections={sections}
          onChoose={(area) => {
            // The store is set before the page closes, so the form behind it already shows the new
            // code when it comes back.
            setCountryCode(area);
            goBack();
          }}
        />
      )}
    </Page>
  );
}

type ListProps = { sections: AreaSection[]; onChoose: (area: Area) => void };

function AreaList({ sections, onChoose }: ListProps) {
  const list = useRef<SectionList<Area, AreaSection>>(null);
  const layouts = layoutsOf(sections);

  // The sign under the finger is small, so a short toast tells which section was hit. Item index 0
  // is the heading itself, which is why a section without areas can be reached too.
  const jumpTo = (sectionIndex: number) => {
    const section = sections[sectionIndex];
    if (section) toast.info(nameOf(section), 600);
    list.current?.scrollToLocation({ sectionIndex, itemIndex: 0 });
  };

  return (
    <View style={styles.list}>
      <SectionList
        ref={list}
        sections={sections}
        stickySectionHeadersEnabled
        initialNumToRender={100}
        getItemLayout={(_, index) => layouts[index] ?? { length: 0, offset: 0, index }}
        renderSectionHeader={({ section }) => <Text style={styles.heading}>{nameOf(section)}</Text>}
        renderItem={({ item }) => (
          <Touchable onPress={() => onChoose(item)} style={styles.row}>
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
            <Text style={styles.code}>+{item.code}</Text>
          </Touchable>
        )}
      />
      <AreaIndex
        signs={sections.map(({ title }) => (title === MOST_USED ? '+' : title))}
        onChoose={jumpTo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: {
    height: HEADER_HEIGHT,
    paddingLeft: 20,
    fontSize: 12,
    lineHeight: HEADER_HEIGHT,
    color: colors.faint,
    backgroundColor: colors.page,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    marginLeft: 20,
    /** Beside the index. */
    marginRight: 44,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  code: { fontSize: 15, lineHeight: 21, color: colors.faint },
});
