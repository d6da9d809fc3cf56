/*
 * Draws one page for each tab in a pager and keeps the pager and the model in step in both
 * directions. A new tab in the model moves the pager through an effect; a swipe that settles on
 * another page sets the model's tab and then scrolls to the pin. Each page is built together with
 * its height, which is reckoned from its rows and not measured. Lists that aren't loaded yet show
 * a waiting view in their own page.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ReactNode, type RefObject, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import {
  type CaseSquareTab,
  DREAM_SCHOOL,
  RECOMMEND,
  SAME_SCHOOL,
} from '#/navigation/caseSquareTab';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { FocusRecommendItem } from './cards/FocusRecommendItem';
import { SquareCaseCard } from './cards/SquareCaseCard';
import { type FocusRecommendation, focusKey } from './FocusRecommendation';
import { caseHeight, FOCUS_HEAD, FOCUS_ROW, HINT, pageHeight } from './heights';
import { SchoolListHint, SquareEmpty, SquareFocusEmpty } from './pageParts';
import type { SquareModel } from './SquareModel';
import type { GuideTargets } from './useGuideTargets';
import type { SquareScroll } from './useSquareScroll';
import { Waiting } from './Waiting';
import { WindowedRows } from './WindowedRows';

const PAGE_WIDTH = WIDTH - 30;
/** Enough for the bar to reach its pin. */
const LEAST = HEIGHT - HEIGHT_STATUSBAR - 78;
const AFTER_SWIPE = 300;

type Props = {
  model: SquareModel;
  scroll: SquareScroll;
  targets: GuideTargets;
  /** Set by whoever changes the tab, for the pager to slide there and not jump. */
  slides: RefObject<boolean>;
  onCase: (id: Id, module_name: string) => void;
  onFollow: (row: FocusRecommendation) => void;
};

/** A page for each tab. */
export const CasePages = observer(function CasePages({
  model,
  scroll,
  targets,
  slides,
  onCase,
  onFollow,
}: Props) {
  const { models, tab, lists, statuses } = model;
  const index = models.findIndex(({ key }) => key === tab);
  // Holds the index of the first render. Later moves go through `setPage`, so a changing initial
  // page can't compete with them.
  const [initialPage] = useState(index);

  // A browser scrolls nothing that is covered, so the pager also catches up with the focus.
  const pager = useRef<PagerHandle>(null);
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a tab that comes or goes moves the pages
  useEffect(() => {
    if (isFocused) pager.current?.setPage(index, slides.current);
    // Cleared after every run, even if the pager didn't move, so a request to slide serves one
    // change at most. A page that catches up when the focus returns therefore jumps.
    slides.current = false;
  }, [index, models.length, isFocused, slides]);

  const onSettled = (place: number) => {
    const key = models[place]?.key;
    // Measured before the checks below, since after a tap the model already has this tab and the
    // next line would return.
    if (key === SAME_SCHOOL) targets.measure();
    // Reads `model.tab` and not the `tab` of this render, which may be out of date when the pager
    // settles. If the pager settles after `setPage`, the keys are equal and nothing is set twice.
    // A place without a model, such as one whose tab has gone, is ignored.
    if (!isFocused || !key || key === model.tab) return;
    model.setTab(key);
    scroll.later(scroll.isPinned ? AFTER_SWIPE : 0, scroll.scrollToPin);
  };

  // Keeps one handler for each tab until `onCase` changes, so a card gets the same `onPress` from
  // render to render. The text goes along as the module name.
  const openers = useMemo(
    () => ({
      [RECOMMEND]: (id: Id) => onCase(id, '智能推荐'),
      [SAME_SCHOOL]: (id: Id) => onCase(id, '同校案例'),
      [DREAM_SCHOOL]: (id: Id) => onCase(id, '我的选校清单'),
    }),
    [onCase],
  );
  const place = { scrollY: scroll.scrollY, top: scroll.pinAt };

  const focusPage = () => {
    // One fixed height for each row. The same array serves the windowed rows and the height of the
    // page, so the two agree on where the list ends.
    const heights = lists.focus.items.map(() => FOCUS_ROW);
    const view = (
      <>
        <SquareFocusEmpty />
        <WindowedRows
          {...place}
          list={lists.focus}
          heights={heights}
          keyOf={focusKey}
          draw={(row) => <FocusRecommendItem data={row} onPress={onFollow} />}
        />
      </>
    );
    return { view, height: pageHeight(FOCUS_HEAD, heights) };
  };

  const casePage = (key: CaseSquareTab) => {
    // `caseHeight` must match what the card really draws: both the rows and the height of the page
    // rely on it, with no measuring to correct them.
    const heights = lists[key].items.map(caseHeight);
    const hasHint = key === DREAM_SCHOOL;
    const view = (
      <>
        {heights.length === 0 ? <SquareEmpty tab={tab} /> : hasHint && <SchoolListHint />}
        <WindowedRows
          {...place}
          list={lists[key]}
          heights={heights}
          keyOf={({ id_news }) => id_news}
          draw={(row, at) => (
            <SquareCaseCard
              {...(key === SAME_SCHOOL && at === 0 && targets.card)}
              data={row}
              onPress={openers[key]}
            />
          )}
        />
      </>
    );
    return { view, height: pageHeight(hasHint ? HINT : 0, heights) };
  };

  const pageOf = (key: CaseSquareTab): { view: ReactNode; height: number } => {
    const status = statuses[key];
    // The status is asked for by tab, so one failed list offers its own retry while the other
    // pages stay usable.
    if (status !== 'success') {
      return {
        view: <Waiting status={status} onRefresh={() => model.retry(key)} />,
        height: LEAST,
      };
    }
    // Without a school list, this tab offers schools and programmes to follow in place of cases.
    return key === DREAM_SCHOOL && !model.hasSchoolList ? focusPage() : casePage(key);
  };

  const pages = models.map(({ key }) => ({ key, ...pageOf(key) }));
  return (
    <Pager
      ref={pager}
      pageWidth={PAGE_WIDTH}
      initialPage={initialPage}
      heights={{ pages: pages.map(({ height }) => height), least: LEAST }}
      onSettled={onSettled}
    >
      {pages.map(({ key, view }) => (
        <View key={key} role="tabpanel" aria-hidden={key !== tab}>
          {view}
        </View>
      ))}
    </Pager>
  );
});
