/*
 * Draws the student's board as a heading over a backdrop, with a card below that depends on how
 * much is filled in. `isBoardSet` picks the backdrop and whether the edit link is there;
 * `boardCard` picks the card. Both read the same `mydashboard`, so the observer keeps them in
 * step. Link and card lead to the same settings: on a loaded board with nothing set only the card
 * is there, on a complete one only the link, and in between both.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { SquarePen } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { art } from '../art';
import { boardCard, isBoardSet } from '../board';
import { openBoardSettings } from '../openBoardSettings';

/**
 * A share of the window's width, of which the heading takes 23%: a width of 400 gives a backdrop
 * of 164 and a heading of about 38.
 */
const BACKDROP = 0.41 * WIDTH;
/**
 * Goes to both the card's style and its ground picture, so that the picture covers the card
 * exactly.
 */
const CARD = { width: WIDTH - 2 * (PD_14 - 2), height: 100 };

/** The student's background and aims, which steer the lists below. */
export const BoardSection = observer(function BoardSection() {
  const { mydashboard } = useUserStore();
  const isSet = isBoardSet(mydashboard);
  // Null until the board has loaded, so no invitation shows up for a student whose board is still
  // on its way.
  const card = boardCard(mydashboard);
  // Past the 'invitation' check `card` can only be the object with the two texts. Either may be
  // empty: with just a college set, the second line shows its tag and no text.
  return (
    <View style={styles.section}>
      <SizedPicture
        source={art(isSet ? 'board_set' : 'board_unset')}
        width={WIDTH}
        height={BACKDROP}
        style={styles.ground}
      />
      <View style={styles.heading}>
        <SizedPicture source={art('board_icon')} width={19} />
        <Text style={styles.title}>我的看板</Text>
        {isSet && (
          <Touchable hitSlop={10} onPress={openBoardSettings} style={styles.link}>
            <SquarePen size={11} color={colors.brand} />
            <Text style={styles.change}>更改</Text>
          </Touchable>
        )}
      </View>
      {card && (
        <Touchable activeOpacity={0.8} onPress={openBoardSettings} style={styles.card}>
          <SizedPicture source={art('board_bg')} {...CARD} style={styles.cardGround} />
          {card === 'invitation' ? (
            <Invitation />
          ) : (
            <>
              <Line tag="背景" color="#9A5B13" ground="#FFF1DB" text={card.background} />
              <Line tag="意向" color="#15804F" ground="#E0F6EA" text={card.intention} />
            </>
          )}
        </Touchable>
      )}
    </View>
  );
});

/**
 * Cuts its text to one line, which keeps a long college and major from pushing the second line out
 * of the card.
 */
const Line = ({
  tag,
  color,
  ground,
  text,
}: Record<'tag' | 'color' | 'ground' | 'text', string>) => (
  <View style={styles.line}>
    <Text style={[styles.tag, { color, backgroundColor: ground }]}>{tag}</Text>
    <Text numberOfLines={1} style={styles.value}>
      {text}
    </Text>
  </View>
);

/**
 * Has no press of its own: the card around it opens the settings.
 */
const Invitation = () => (
  <View style={styles.invitation}>
    <Text style={styles.plus}>+</Text>
    <View>
      <Text style={styles.invite}>添加本科背景及意向目标</Text>
      <Text style={styles.reward}>获得案例精准推荐</Text>
    </View>
  </View>
);

/**
 * The card's fixed height of 100 has room for either content: two lines of 20 with a gap of 10
 * take 50, the invitation takes 60. The section hides its overflow so that the backdrop follows
 * the rounded top corners.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: 5,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  ground: { position: 'absolute' },
  heading: { ...BaseStyle.row, gap: 6, height: BACKDROP * 0.23, paddingHorizontal: PD_14 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  link: { ...BaseStyle.row, gap: 3 },
  change: { fontSize: 12, lineHeight: 17, color: colors.brand },
  card: {
    ...CARD,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 10,
    marginVertical: 5,
    paddingHorizontal: 11,
    borderRadius: radii.m,
    boxShadow: '0 1px 5px rgba(38,62,110,0.08)',
  },
  cardGround: { position: 'absolute', top: 0, left: 0, borderRadius: radii.m },
  line: { ...BaseStyle.row, gap: 8, height: 20 },
  tag: {
    width: 30,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
  },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  invitation: {
    ...BaseStyle.row,
    gap: 10,
    height: 60,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#B9C6DC',
    borderRadius: radii.m,
  },
  plus: {
    width: 40,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 30,
    lineHeight: 40,
    fontWeight: '200',
    textAlign: 'center',
    color: colors.faint,
    backgroundColor: '#F0F2F5',
  },
  invite: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  reward: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
