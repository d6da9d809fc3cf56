/*
 * Builds the picture of the plan that is previewed for sharing, following the tab that is open on
 * the page. The list tab becomes a poster of the synopsis and the scheme rows, the comparison tab
 * one of a short heading and a still table. Both fit their content into the same room and end in a
 * band with the report's code. They reuse the components of the live page but pass no press
 * handlers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { StillTable } from '#/cards/compare/StillTable';
import { adaptW, HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { CodeBand } from '#/ui/share/report/CodeBand';
import { Fitted } from '#/ui/share/report/Fitted';
import { ReportPreview } from '#/ui/share/report/ReportPreview';
import type { Report } from '#/ui/share/report/useReport';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { GearCard } from './GearCard';
import { PlanGround } from './PlanGround';
import { LIST_TAB, type PlanPage } from './PlanPage';
import { CELLS, usePlanTable } from './planTable';
import { SchemeList } from './SchemeList';
import { SynopsisCard } from './SynopsisCard';

/**
 * The width both posters are fitted to: the screen less 40.
 */
const ROOM = WIDTH - 40;
/** A table of many columns gets wider than the preview rather than too small to read. */
const LEAST_SCALE = 0.6;
const LOGO = 'orv-app/ai/download_logo.png';
const LINE = '进入Orvane留学，查看选校方案详情';

type Props = { page: PlanPage; report: Report };

/**
 * The ground is absolutely positioned and comes first, so the content is painted over it.
 * SchemeList gets no onHandleCard and therefore draws no checkboxes, even if the page is being
 * managed at the time.
 */
const ListPoster = observer(function ListPoster({ page, report }: Props) {
  const { synopsis, plan } = page;
  return (
    <View style={styles.list}>
      <PlanGround synopsis={synopsis} width={ROOM} />
      <Fitted room={ROOM}>
        <View style={styles.head}>
          <AwaitedPicture path={LOGO} style={styles.logo} />
          <SynopsisCard synopsis={synopsis} entries={plan.myChoiceList.length} isOnPoster />
        </View>
        <SchemeList page={page} />
      </Fitted>
      <CodeBand
        code={report.code}
        line={LINE}
        picture="orv-app/major/bg-pk-share-bottom-v2.png"
        isRounded={false}
      />
    </View>
  );
});

/**
 * Wide tables are shrunk, and the logo sits inside the shrunk area. Dividing its size by the scale
 * cancels that: at 0.6 it is laid out about 417 wide and appears as 250, whatever the number of
 * columns. The heading's text isn't corrected and shrinks with the table. The cells take CELLS as
 * it stands, without the tip and rank handlers of the live table.
 */
const TablePoster = observer(function TablePoster({ page, report }: Props) {
  const table = usePlanTable(page);
  const { cust_school_name, cust_major_name, cust_gpa, trips } = page.synopsis;
  return (
    <>
      <Fitted room={ROOM} least={LEAST_SCALE}>
        {(scale) => (
          <>
            <AwaitedPicture
              path={LOGO}
              style={{
                width: 250 / scale,
                height: 30 / scale,
                marginLeft: 8 / scale,
                marginVertical: 20,
              }}
            />
            <LinearGradient
              colors={['#C8E1FF', colors.white]}
              start={{ x: 0, y: 1 }}
              end={{ x: 1, y: 0 }}
              style={styles.card}
            >
              <Text style={styles.school}>{cust_school_name}</Text>
              <Text style={styles.text}>
                {cust_major_name}·{cust_gpa}
              </Text>
              {!!trips && (
                <View style={styles.tip}>
                  <AwaitedPicture path="orv-app/ai/tips.png" style={styles.bulb} />
                  <Text style={styles.text}>{trips.trips}</Text>
                </View>
              )}
            </LinearGradient>
            <View style={styles.table}>
              <StillTable
                {...table}
                cells={CELLS}
                card={(column) => <GearCard column={column} />}
              />
            </View>
          </>
        )}
      </Fitted>
      <CodeBand code={report.code} line={LINE} />
    </>
  );
});

/** The open tab as a picture. */
export const PlanPoster = observer(function PlanPoster(props: Props) {
  // isWide goes with the table poster, which may outgrow the preview because its scale stops at
  // LEAST_SCALE; the list poster keeps to ROOM.
  const isList = props.page.tab === LIST_TAB;
  return (
    <ReportPreview report={props.report} ground={colors.brand} quality={1} isWide={!isList}>
      {isList ? <ListPoster {...props} /> : <TablePoster {...props} />}
    </ReportPreview>
  );
});

/**
 * The minimum height together with space-between keeps the code band at the bottom when the plan
 * has few entries; a longer list just makes the poster grow. The card's minWidth lets the heading
 * span the room even above a narrow table, and stretch along with a wider one.
 */
const styles = StyleSheet.create({
  list: {
    minHeight: HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR - 90,
    justifyContent: 'space-between',
    backgroundColor: '#F7F7F7',
  },
  head: { paddingTop: 30, paddingBottom: 10, paddingHorizontal: adaptW(15) },
  logo: { width: 250, height: 30, marginBottom: 20 },
  card: {
    minWidth: ROOM,
    gap: 4,
    padding: 14,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
  },
  school: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  text: { fontSize: 13, lineHeight: 18, color: '#364164' },
  tip: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 6,
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  bulb: { width: 14, height: 14 },
  table: { backgroundColor: colors.white },
});
