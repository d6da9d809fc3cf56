import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { Touchable } from '#/ui/Touchable';
import { MyMessage } from '../answer/MyMessage';
import { PlanResults } from '../answer/PlanResults';
import { PlanResultsEmpty } from '../answer/PlanResultsEmpty';
import type { CardActions } from '../answer/RecommendCard';
import { Thinking } from '../answer/ThinkingProcess';
import type { DialogMessage, Id } from '../records';
import { useIsWhite } from '../useIsWhite';
import { ROOM_FOR_BUTTON } from './ConsultButton';
import { type Conversation, isAnswer, isEmptyAnswer } from './Conversation';
import { ProgramPreference } from './ProgramPreference';
import { useIsAtEnd } from './useIsAtEnd';
import { useStillView } from './useStillView';

/** An answer of this height needs no room under it. */
const TALL = HEIGHT - HEIGHT_NAVBAR - HEIGHT_STATUSBAR - 100;

type Props = { conversation: Conversation; actions: CardActions };

const Turn = observer(function Turn({
  conversation,
  actions,
  turn,
  isFirstAnswer,
}: Props & { turn: DialogMessage; isFirstAnswer: boolean }) {
  const isLive = conversation.isLive(turn);
  if (!isAnswer(turn)) {
    return (
      <MyMessage
        text={turn.msg_content}
        isLive={isLive}
        onShown={() => void conversation.shown(turn)}
      />
    );
  }
  const reveal = { isLive, onShowDesc: () => conversation.handleShowDesc(turn) };
  return isEmptyAnswer(turn) ? (
    <PlanResultsEmpty {...reveal} onMore={conversation.handleShowMore} />
  ) : (
    <PlanResults {...reveal} answer={turn} hasHint={isFirstAnswer} actions={actions} />
  );
});

/** The turns on show. They open at their end, and a new question comes to the top, again with its answer. */
export const Turns = observer(function Turns({ conversation, actions }: Props) {
  const { turns, olderTurns, hasSpacer, isPulling, isThinking } = conversation;
  const endRoom = useIsWhite() ? ROOM_FOR_BUTTON : 14;
  const scroller = useRef<Animated.ScrollView>(null);
  const stillView = useStillView(scroller, olderTurns.length);
  const end = useIsAtEnd();
  const showMore = !end.isAtEnd && !hasSpacer;
  const { places, place, measureAgain } = useSectionPlaces<Id>();
  const [opening] = useState(() => ({ isDue: !conversation.isWaiting }));

  const onContentSizeChange = (_width: number, height: number) => {
    end.setContentHeight(height);
    if (!opening.isDue || height === 0) return;
    opening.isDue = false;
    scroller.current?.scrollToEnd({ animated: false });
  };
  const onTurnLayout = (turn: DialogMessage, index: number, event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    // In browsers a covered screen has no size.
    if (width === 0) return;
    const isNew = !places.has(turn.id);
    place(turn.id).onLayout(event);
    const isAwaited = isThinking && index === turns.length - 1;
    if (!conversation.isLive(turn) && !isAwaited) return;
    if (height >= TALL) conversation.outgrow();
    const question = isAnswer(turn) ? turns[index - 1] : turn;
    if (!isNew || !question) return;
    measureAgain();
    scroller.current?.scrollTo({ y: places.get(question.id)?.top, animated: true });
  };

  return (
    <View style={styles.area}>
      <Animated.ScrollView
        ref={scroller}
        {...stillView}
        {...end.props}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={onContentSizeChange}
        contentContainerStyle={styles.content}
        refreshControl={
          <PullRefresh
            enabled={isPulling || olderTurns.length > 0}
            refreshing={isPulling}
            onRefresh={conversation.pull}
          />
        }
      >
        {turns.map((turn, index) => (
          <View
            key={turn.id}
            onLayout={(event) => onTurnLayout(turn, index, event)}
            style={styles.turn}
          >
            <Turn
              conversation={conversation}
              actions={actions}
              turn={turn}
              isFirstAnswer={index === 1}
            />
          </View>
        ))}
        {isThinking && (
          <View style={styles.turn}>
            <Thinking />
          </View>
        )}
        {conversation.offersNext && <ProgramPreference conversation={conversation} />}
        <View style={{ height: hasSpacer ? HEIGHT : endRoom }} />
      </Animated.ScrollView>
      {showMore && (
        <Touchable
          aria-label="回到底部"
          onPress={() => scroller.current?.scrollToEnd()}
          style={styles.down}
        >
          <SizedPicture source="orv-app/ai/scroll_down.png" width={48} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: PD_14 },
  turn: { paddingTop: 12 },
  down: { position: 'absolute', alignSelf: 'center', bottom: HEIGHT * 0.18 - 64 },
});
