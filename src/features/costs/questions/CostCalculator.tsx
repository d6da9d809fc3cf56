/*
 * Runs the questionnaire whose answers become a cost report. The countries come from the server
 * and the other questions from `costQuestions`; choices go through the `choose` reducer, and
 * `answerOf` gives an answer once nothing is missing. The blocks register where they lie, so that
 * a choice can move the page on to the next one. Submitting needs a full answer and a signed-in
 * user, creates the report and then opens its address.
 */
import { useReducer } from 'react';
import { View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useAnswer } from '#/ui/page/useAnswer';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Picture } from '#/ui/pictures/Picture';
import { CostPage } from '../CostPage';
import { CostPicture } from '../CostPicture';
import { CREATION_FAILED, createReport } from '../createReport';
import { listIn } from '../listIn';
import type { ExpenseCountry } from '../records';
import { useCostRecords } from '../useCostRecords';
import { WarmButton } from '../WarmButton';
import { CityBlock } from './CityBlock';
import { type CostOption, costQuestions } from './costQuestions';
import { Options } from './Options';
import { QuestionCard, QuestionTitle } from './QuestionCard';
import { answerOf, choose, reportAddress, UNANSWERED } from './questionnaire';
import { useQuestionScroll } from './useQuestionScroll';

export function CostCalculator({ route }: ScreenProps<'costcalculator'>) {
  const {
    data: countries,
    status,
    reload,
  } = useAnswer('all', () => api.getExpenseCityList<ExpenseCountry[]>(), {
    spinsAgain: true,
    onFail: toast.error,
  });
  const record = useCostRecords(route.params.pageId);
  const scroll = useQuestionScroll();
  const whenOnTop = useWhenOnTop();
  const [state, dispatch] = useReducer(choose, UNANSWERED);
  // Null until everything is answered, which disables the button and stops `submit`.
  const answer = answerOf(state);
  // A missing, null or empty list of cities all count as none.
  const hasCities = Boolean(state.country?.children?.length);

  const recordChoice = (name?: string | null) =>
    record({ button_id: ClickTypes.CostCalculatorSelect, module_name: `选择${name ?? ''}` });
  // A country with cities isn't scrolled from here: its new `CityBlock` asks for that itself after
  // its first layout.
  const selectCountry = (country: ExpenseCountry) => {
    dispatch({ kind: 'country', country });
    if (!country.children?.length) scroll.scrollSoon('field', 100);
    // `scrollSoon` has only planned its scroll by now, so this waits just for one that is already
    // running, and otherwise records at once.
    scroll.afterwards(() => recordChoice(country.name));
  };
  const confirmCity = () => {
    // The scroll has to start before `afterwards` is called, which would otherwise find none and
    // confirm at once. If the request is dropped as too early, the confirmation waits for the
    // scroll still under way.
    scroll.scrollToKey('field');
    scroll.afterwards(() => {
      // `state` is the one from the moment of the tap. If the country or row has changed during
      // the scroll, the reducer sees the difference and confirms nothing.
      dispatch({ kind: 'confirmCity', tapped: state });
      recordChoice('地区');
    });
  };
  const selectAnswer = (key: string, index: number, { value, label }: CostOption) => {
    dispatch({ kind: 'answer', key, value });
    recordChoice(label);
    // After the last question, index 6, there is no entry 7, so the page goes to the submit
    // button.
    scroll.scrollSoon(costQuestions[index + 1]?.key ?? 'submit', index === 0 ? 120 : 0);
  };
  const { submit } = useSubmit(async () => {
    // Also narrows the type: below this line the answer can't be null.
    if (!answer) return;
    if (!stores.userStore.info?.token) return toast.error('请先登录');
    record({ button_id: ClickTypes.CostCalculatorSubmit, module_name: '查看详细费用' });
    // Taken before the request, so that the later check reaches back to the time of the tap.
    const isCurrent = watchSession();
    const id = await createReport(answer);
    // A failure leaves the choices as they are, so the user can simply submit again.
    if (id === null) toast.info(CREATION_FAILED);
    else whenOnTop(() => isCurrent() && newRouteTo(reportAddress(id, answer)));
  });

  // The city block's `key` is the tap count, so even a second tap on the same country mounts it
  // anew and scrolls to it. Cards are numbered `index + 2` because the country card is number 1.
  return (
    <CostPage ref={scroll.page} onScroll={scroll.onScroll}>
      <CostPicture name="title" alt="留学费用计算器" style={styles.title} />
      <View style={styles.column}>
        <CostPicture name="desc" style={styles.description} />
        <QuestionCard number={1} isLong={hasCities}>
          <QuestionTitle picture="header-title-1" words="想去哪里留学？" />
          <View style={status !== 'success' && styles.standIn}>
            <LoadingView loadingStatus={status} failureTop={0} onRefresh={reload}>
              <Options
                columns={2}
                options={listIn(countries).map((country) => ({
                  key: country.id,
                  label: country.name ?? '',
                  icon: country.country_logo ? (
                    <Picture
                      source={country.country_logo}
                      contentFit="contain"
                      style={styles.icon}
                    />
                  ) : null,
                  isChosen: country === state.country,
                  // The record itself goes into the state, and `isChosen` compares by identity: an
                  // equal copy would not be marked.
                  onPress: () => selectCountry(country),
                }))}
              />
            </LoadingView>
          </View>
          {hasCities && (
            <CityBlock
              key={state.countryTaps}
              state={state}
              onChoice={dispatch}
              onConfirm={confirmCity}
              onLayout={scroll.place('city')}
              onShown={() => scroll.scrollToKey('city')}
            />
          )}
        </QuestionCard>
        {costQuestions.map(({ key, title, headerTitle, columns, options }, index) => (
          <QuestionCard key={key} number={index + 2} onLayout={scroll.place(key)}>
            <QuestionTitle picture={headerTitle} words={title} />
            <Options
              columns={columns}
              options={options.map((option) => ({
                key: option.value,
                label: option.label,
                icon: option.icon ? <CostPicture name={option.icon} style={styles.icon} /> : null,
                isChosen: state.answers[key] === option.value,
                // `index` counts from 0 and serves to find the next block, unlike the card's
                // number.
                onPress: () => selectAnswer(key, index, option),
              }))}
            />
          </QuestionCard>
        ))}
        <View onLayout={scroll.place('submit')} style={styles.submit}>
          <WarmButton text="查看详细费用" disabled={!answer} onPress={submit} />
        </View>
      </View>
    </CostPage>
  );
}

/**
 * `standIn` keeps the card open at a height of 340 while the countries load or have failed.
 */
const styles = createAdaptiveStyleSheet({
  title: { alignSelf: 'center', width: 300, height: 56 },
  column: { alignItems: 'center', paddingBottom: 100 },
  description: { width: 260, height: 26 },
  standIn: { height: 340 },
  icon: { width: 30, height: 30 },
  submit: { width: 319, marginTop: 24 },
});
