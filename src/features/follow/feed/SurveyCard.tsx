/*
 * Asks for a score among the updates, saves it, and then takes the survey out of the feed.
 */
import type { ViewStyle } from 'react-native';
import { api } from '#/api/catalogue';
import { SurveyForm } from '#/cards/news/SurveyForm';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { isUpdate } from '../feedEdits';

/** The chosen score stays in sight for this long. */
const THANKS = 500;

function endSurvey() {
  const { userStore } = stores;
  userStore.setIsAlreadyFilled(true);
  // The list is read when the time is up, not before, so updates that arrive meanwhile are kept.
  clock.after(THANKS, () => userStore.setDynamicList(userStore.dynamicDatas.list.filter(isUpdate)));
}

export const SurveyCard = ({ style }: { style: ViewStyle }) => (
  <SurveyForm
    question="您对院校动态的功能还满意吗？"
    save={(score) => api.saveSatisfaction({ score })}
    onSaved={endSurvey}
    style={style}
  />
);
