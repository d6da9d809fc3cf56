/*
 * Renders one recommendation answer, either whole or piece by piece. Two states act as gates: the
 * bubble waits until the thinking has finished, and the cards wait until the reason is typed out.
 * The cards then count themselves in and report the end of the answer. Without isLive both gates
 * stand open from the start.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { isSet } from '#/core/values/isSet';
import type { DialogMessage } from '../records';
import { useIsWhite } from '../useIsWhite';
import { bubbleStyles } from './bubbleStyles';
import { ConsultantCard } from './ConsultantCard';
import { Fade } from './Fade';
import { type CardActions, RecommendCard } from './RecommendCard';
import { Satisfaction } from './Satisfaction';
import { ThinkingProcess } from './ThinkingProcess';
import { TypewriterText } from './TypewriterText';
import { readThinking } from './thinkingLine';
import { useReveal } from './useReveal';

/**
 * Together they make the period of one card, 150 ms, so a card has faded in before the next one
 * starts.
 */
const CARD_FADE = { delay: 50, duration: 100 };

type Props = {
  answer: DialogMessage;
  isLive: boolean;
  /** Its first card points out the plan button while the answer is live. */
  hasHint: boolean;
  actions: CardActions;
  onShowDesc: () => void;
};

/**
 * Mounted only when the reason is out, so its reveal can't start earlier.
 */
const Cards = observer(function Cards({ answer, isLive, hasHint, actions, onShowDesc }: Props) {
  // Nulls go first, because the number of cards drives the reveal and each card's id is its key.
  const cards = (answer.recommend_detail ?? []).filter((card) => card !== null);
  // The consultant needs at least one card to follow. The server's flag may come as text, and
  // Number makes '0' count as no.
  const hasConsultant = useIsWhite() && !!Number(answer.is_show_teacher) && cards.length > 0;
  const period = CARD_FADE.delay + CARD_FADE.duration;
  // The consultant counts as one more piece: two cards and a consultant make 3, and the consultant
  // shows once the count passes 2. With no pieces the end is still reported.
  const shown = useReveal(cards.length + Number(hasConsultant), period, isLive, onShowDesc);
  return (
    <>
      {cards.slice(0, shown).map((card, index) => (
        <Fade key={card.major_id} isLive={isLive} {...CARD_FADE}>
          <RecommendCard
            card={{ ...card, message_id: answer.id }}
            hasHint={hasHint && isLive && index === 0}
            actions={actions}
          />
        </Fade>
      ))}
      {shown > cards.length && (
        <Fade isLive={isLive} {...CARD_FADE}>
          <ConsultantCard moduleName="选校换一批中添加微信" />
        </Fade>
      )}
    </>
  );
});

/** One answer. Live, each piece waits for the one before: thinking, reason, cards, consultant. */
export function PlanResults(props: Props) {
  const { answer, isLive } = props;
  const { recommend_reason, recommend_detail } = answer;
  const thinking = readThinking(answer.think_process);
  // A part that is absent starts as done. It never mounts and so could never report, and a live
  // answer would wait for it for good.
  const [hasThought, setThought] = useState(thinking.length === 0);
  const [hasSpoken, setSpoken] = useState(!recommend_reason);
  const isThinking = isLive && !hasThought;
  const isSpeaking = isLive && !hasSpoken;

  // Rating is offered only on an answer that is no longer live, has recommendations and carries no
  // verdict yet.
  return (
    <>
      {thinking.length > 0 && (
        <ThinkingProcess
          lines={thinking}
          isLive={isThinking}
          handleShowResult={() => setThought(true)}
        />
      )}
      {!isThinking && (
        <View style={bubbleStyles.bubble}>
          {!!recommend_reason && (
            <TypewriterText
              text={recommend_reason}
              delay={5}
              isLive={isSpeaking}
              onComplete={() => setSpoken(true)}
              style={bubbleStyles.text}
            />
          )}
          {!isSpeaking && <Cards {...props} />}
          {!isLive && !!recommend_detail?.length && !isSet(answer.is_like) && (
            <Satisfaction answerId={answer.id} />
          )}
        </View>
      )}
    </>
  );
}
