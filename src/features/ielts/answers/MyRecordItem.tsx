/*
 * Draws an answer in one of two layouts: with its author inside a panel, or as a card with its
 * time. Likes, publication changes and the seen mark run through `useAnswerActions`, which
 * receives the parent's callbacks to run in turn.
 */
import { View } from 'react-native';
import { isPublic } from '../records';
import {
  AnswerAudio,
  AnswerTime,
  Author,
  answerStyles,
  LikeButton,
  OptionsButton,
  PublicationMark,
} from './answerParts';
import { ScorePanel } from './ScorePanel';
import { hasScores } from './scores';
import { type AnswerProps, useAnswerActions } from './useAnswerActions';

type Props = AnswerProps & {
  /** Inside the practice screen's panel; otherwise a card of a list. */
  isDetail?: boolean;
  /** A like or a change of publication has succeeded. */
  onPressLike?: () => void;
  /**
   * Handed to `markSeen` when the advice button is pressed, not called directly.
   */
  onPressSuggest: () => void;
};

/** One of the student's own answers. */
export function MyRecordItem({ isDetail, onPressLike, onPressSuggest, ...props }: Props) {
  const { data, playerLog } = props;
  const { like, settingAudio, markSeen } = useAnswerActions(props);

  // In the panel a private answer shows its mark in place of the like button. A card keeps the
  // button, since its mark stands beside the sound.
  return (
    <View style={[answerStyles.stack, !isDetail && answerStyles.card]}>
      <View style={answerStyles.row}>
        {isDetail ? <Author data={data} /> : <AnswerTime data={data} />}
        {isDetail && !isPublic(data) ? (
          <PublicationMark data={data} />
        ) : (
          <LikeButton
            data={data}
            onPress={() => like((succeeded) => succeeded && onPressLike?.())}
          />
        )}
        <OptionsButton data={data} onSwitch={() => settingAudio(onPressLike)} />
      </View>
      <AnswerAudio data={data} hasMark={!isDetail} playerLog={playerLog} />
      {hasScores(data) && <ScorePanel grading={data} advice={() => markSeen(onPressSuggest)} />}
    </View>
  );
}
