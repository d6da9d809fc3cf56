import { memo } from 'react';
import { Pressable } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import type { FeedArticle, FeedRow } from '#/api/records/home';
import { RECOMMENDED } from './articleFeed';
import { CaptureSwipesAndroid } from './CaptureSwipesAndroid';
import { CommonCard } from './CommonCard';
import type { FeedKind } from './feedKinds';
import { LatestArticle } from './LatestArticle';
import { SurveyCard } from './SurveyCard';

type Props = {
  data: FeedRow;
  /** The feed's. */
  type: number;
  index: number;
  kind: FeedKind;
  onPress: (article: FeedArticle) => void;
  changeShadow?: (pageY: number, articleId?: Id) => void;
  /** Articles that the student doesn't want to see. */
  dislikeNum?: readonly Id[];
};

/** Long lists hold all their rows, so what doesn't change isn't drawn again: hand over the same functions. */
export const ArticleFeedRow = memo(function ArticleFeedRow({
  data,
  type,
  index,
  kind,
  onPress,
  changeShadow,
  dislikeNum = [],
}: Props) {
  if (data.type === 'latest_article') return <LatestArticle list={data.list} kind={kind} />;
  if (data.type === 'survey-card') return <SurveyCard />;
  if (data.id != null && dislikeNum.includes(data.id)) return null;

  const fold = type === RECOMMENDED ? changeShadow : undefined;
  return (
    <CaptureSwipesAndroid>
      <Pressable
        // A card that holds a button is none itself: screen readers would find only the outer one.
        role={fold ? 'none' : 'button'}
        accessible={!fold}
        onPress={() => onPress(data)}
      >
        {({ pressed }) => (
          <CommonCard data={data} index={index} isPressed={pressed} changeShadow={fold} />
        )}
      </Pressable>
    </CaptureSwipesAndroid>
  );
});
