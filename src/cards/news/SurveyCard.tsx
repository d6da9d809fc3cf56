import { useState } from 'react';
import { api } from '#/api/catalogue';
import { clock } from '#/core/time/clock';
import { SurveyForm } from './SurveyForm';

/** Asks once how good the recommended articles are, and goes when it has been told. */
export function SurveyCard() {
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <SurveyForm
      question="您对当前推荐的资讯内容还满意吗？"
      save={api.recommendscore}
      onSaved={() => clock.after(100, () => setShown(false))}
    />
  );
}
