/*
 * Tells the user that nothing is left to recommend and what to do next: change the preferences or,
 * for users that the white check lets through, add a consultant. The answer fades in as one piece
 * and, when live, reports its end so that the dialog can go on.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useIsWhite } from '../useIsWhite';
import { bubbleStyles } from './bubbleStyles';
import { ConsultantCard } from './ConsultantCard';
import { Fade } from './Fade';
import { useReveal } from './useReveal';

/**
 * Sets both the fade and the wait before the report; they should stay the same.
 */
const ENTRANCE = 100;

/**
 * One line of advice behind a pointing hand.
 */
const Advice = ({ text }: { text: string }) => (
  <View style={styles.advice}>
    <SizedPicture source="orv-app/ai/hand.png" width={22} height={23} />
    <Text style={bubbleStyles.text}>{text}</Text>
  </View>
);

type Props = { isLive: boolean; onMore: () => void; onShowDesc: () => void };

/** The answer that has nothing left to recommend. */
export const PlanResultsEmpty = observer(function PlanResultsEmpty({
  isLive,
  onMore,
  onShowDesc,
}: Props) {
  const isWhite = useIsWhite();
  // A count of one: the advice and the consultant's card come together, not one after the other.
  useReveal(1, ENTRANCE, isLive, onShowDesc);
  return (
    <Fade isLive={isLive} duration={ENTRANCE} style={bubbleStyles.bubble}>
      <Text style={bubbleStyles.text}>根据您的偏好设置，小澜暂无更多推荐啦！</Text>
      <Advice text="请更换其他偏好设置" />
      <Touchable onPress={onMore} style={styles.link}>
        <Text style={[bubbleStyles.text, styles.blue]}>去设置个人偏好</Text>
      </Touchable>
      {isWhite && (
        <>
          <Advice text="添加金牌留学顾问老师，开启人工选校" />
          <ConsultantCard moduleName="选校无结果中添加微信" />
        </>
      )}
    </Fade>
  );
});

/**
 * The link's left margin of 28 is the hand's 22 plus the gap of 6, so the link starts right under
 * the advice text.
 */
const styles = StyleSheet.create({
  advice: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10 },
  link: { alignSelf: 'flex-start', marginLeft: 28, paddingVertical: 4 },
  blue: { color: colors.brand },
});
