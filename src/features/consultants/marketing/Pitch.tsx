/*
 * Lays out the marketing page from the top picture down to the heading of the success cases. Most
 * of it is artwork with sizes in proportion to the screen, and the consultant's name, tags,
 * portrait and evaluations are set among it. The portrait and the wave are placed absolutely
 * within the whole pitch, so their order in the markup decides which covers which. The last card
 * is left open at the bottom, because the list goes on with it.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { adaptW, PD_20, WIDTH } from '#/core/device/layout';
import { Picture } from '#/ui/pictures/Picture';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Art } from './Art';
import { CardHeading } from './CardHeading';
import { CARD_WIDTH, cardStyles } from './cardStyles';
import { EvaluationBlock } from './EvaluationBlock';
import type { AdviserMarketingInfo } from './marketingRules';

/** Where the top picture ends and the blue ground begins. */
export const LOWER_TOP = 1.56 * WIDTH;
/**
 * Used for the wave's height and for its place, so that its lower edge stays where the top picture
 * ends.
 */
const WAVE = adaptW(120);
/**
 * A complete card with both pairs of rounded corners. The heading of the cases takes just body and
 * top, since the list supplies the end.
 */
const CARD = [cardStyles.body, cardStyles.top, cardStyles.end];

/**
 * `onPlan` should keep its identity between renders, or `memo` has no effect.
 */
type Props = { adviser: AdviserMarketingInfo; onPlan: () => void };

/** All of the marketing page that comes before its cases. */
export const Pitch = memo(function Pitch({ adviser, onPlan }: Props) {
  const { name, ava } = adviser;
  // An absent list and an empty one are treated alike: the whole evaluation card is dropped,
  // heading included.
  const evaluations = adviser.evaluates_mt ?? [];
  // The first two are taken before doubles are removed, so A, A, B gives A alone. Tags must be
  // unique because they serve as keys. With no tags, `new Set(undefined)` is simply empty.
  const tags = [...new Set(adviser.origin_tags?.slice(0, 2))];
  // Called even without a portrait, as hooks may not be conditional. The portrait is drawn once
  // its size is known, because its box is worked out from the ratio of the sides.
  const size = usePictureSize(ava);

  // The top picture comes first, then the portrait, then the wave, and each lies over the one
  // before. The plan's button is part of the artwork, so an unseen `Pressable` over the picture
  // takes the press. With a card 360 wide it covers the middle 280, at full height.
  return (
    <View style={styles.pitch}>
      <View style={styles.top}>
        <Art name="top" width={WIDTH} height={LOWER_TOP} style={styles.behind} />
        <Art name="title" width={adaptW(335)} height={adaptW(124)} style={styles.title} />
        <View style={styles.nameBlock}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <View style={styles.tags}>
            {tags.map((tag, index) => (
              <View key={tag} style={styles.tag}>
                <Art name={`tag-${index + 1}`} width={13} />
                <Text numberOfLines={1} style={styles.tagText}>
                  {tag}
                </Text>
              </View>
            ))}
          </View>
          <Art name="intro" width={200} height={69.43} />
        </View>
      </View>
      {ava && size ? (
        <Picture source={ava} contentFit="contain" style={portraitBox(size.width / size.height)} />
      ) : null}
      <Art name="wave" width={WIDTH} height={WAVE} style={styles.wave} />

      <View style={styles.picture}>
        <Art name="plan" width={CARD_WIDTH} height={0.61 * CARD_WIDTH} />
        <Pressable role="button" aria-label="获取选校方案" onPress={onPlan} style={styles.plan} />
      </View>
      <View style={[styles.picture, cardStyles.top]}>
        <Art name="questions" width={CARD_WIDTH} height={0.84 * CARD_WIDTH} />
      </View>
      <View style={CARD}>
        <CardHeading title={`${name ?? ''}老师为您服务`} />
        <Art name="service" width={CARD_WIDTH - 24} height={0.63 * (CARD_WIDTH - 24)} />
      </View>
      {evaluations.length > 0 && (
        <View style={[CARD, styles.evaluations]}>
          <CardHeading title="学员评价" />
          {evaluations.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they have no id, and never move
            <EvaluationBlock key={index} item={item} />
          ))}
        </View>
      )}
      <View style={[cardStyles.body, cardStyles.top]}>
        <CardHeading title="成功案例" />
      </View>
    </View>
  );
});

/** @param ratio the picture's width by its height */
const portraitBox = (ratio: number) =>
  ({
    position: 'absolute',
    top: LOWER_TOP - 0.3 * WIDTH - 300 * ratio,
    right: -80,
    width: 0.9 * WIDTH,
    height: 0.9 * WIDTH * ratio,
  }) as const;

/**
 * The pitch hides its overflow because the portrait reaches 80 beyond the right edge. The wave
 * ends one point below `LOWER_TOP`, so no gap can open there. The evaluation card gives up its
 * lower padding, as each block already brings a margin of 14.
 */
const styles = StyleSheet.create({
  pitch: { overflow: 'hidden' },
  top: { height: LOWER_TOP },
  behind: { position: 'absolute' },
  title: { marginTop: adaptW(100), marginLeft: PD_20 },
  nameBlock: { alignItems: 'flex-start', gap: 12, marginTop: adaptW(32), marginLeft: PD_20 },
  name: {
    maxWidth: adaptW(190),
    paddingHorizontal: 14,
    borderRadius: radii.m,
    fontSize: adaptW(24),
    lineHeight: adaptW(40),
    fontWeight: '500',
    color: colors.white,
    backgroundColor: '#12306B',
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, maxWidth: adaptW(196) },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    maxWidth: '100%',
    paddingHorizontal: 7,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  tagText: { flexShrink: 1, fontSize: 11, lineHeight: 22, color: '#12306B' },
  /** Rises over the portrait's lower edge. */
  wave: { position: 'absolute', top: LOWER_TOP - WAVE + 1 },
  picture: { marginHorizontal: PD_20 },
  plan: { position: 'absolute', top: 0, bottom: 0, left: 40, right: 40 },
  evaluations: { paddingBottom: 0 },
});
