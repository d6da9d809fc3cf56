import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { WaterfallItem } from '#/api/records/home';
import { adaptW, IS_ANDROID } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { recordTap } from '../recordTap';
import { CardFooter } from './CardFooter';

const KINDS = {
  school: { tag: '学校', tint: '#3AB9FE, #318EFF', button: ClickTypes.UnivDetail, route: 'univ' },
  major: { tag: '专业', tint: '#53F2C6, #00BF8D', button: ClickTypes.MajorDetail, route: 'major' },
  case: { tag: '案例', tint: '#FF9D4D, #F16E36', button: ClickTypes.CaseDetail, route: 'case' },
} as const;

/** Keeps the tag's room free at the start of the headline, which flows around it. */
const TAG_ROOM = IS_ANDROID ? '占位11' : '占位1';

export type CardProps = { info: WaterfallItem; show_type?: number };

type Props = CardProps & {
  kind: keyof typeof KINDS;
  picture: ReactNode;
  /** Facts under the headline. */
  children?: ReactNode;
};

/** What schools, programmes and cases have in common. */
export function SubjectCard({ kind, info, show_type, picture, children }: Props) {
  const { tag, tint, button, route } = KINDS[kind];
  const { id, title_text } = info;
  const open = usePressGuard(
    () => {
      // What stands in until the server has answered has no page.
      if (!id) return;
      recordTap('瀑布流', button, id);
      void stores.onePassStore.login(addressTo(route, { id }));
    },
    600,
    'run',
  );

  return (
    <Touchable
      // Without it the invisible characters would be read aloud.
      aria-label={`${tag} ${title_text ?? ''}`}
      activeOpacity={0.9}
      // The system keeps what it has drawn: a card never changes while the list scrolls.
      renderToHardwareTextureAndroid
      shouldRasterizeIOS
      style={styles.card}
      onPress={() => open()}
    >
      {picture}
      <PlainView style={styles.texts}>
        <PlainText numberOfLines={2} style={styles.headline}>
          <PlainText style={styles.room}>{TAG_ROOM}</PlainText>
          {title_text}
        </PlainText>
        <PlainView style={[styles.tag, { backgroundImage: `linear-gradient(133deg, ${tint})` }]}>
          <PlainText style={styles.tagText}>{tag}</PlainText>
        </PlainView>
        {children}
        {show_type === 1 && Boolean(id) && <CardFooter info={info} />}
      </PlainView>
    </Touchable>
  );
}

const LINE = 18;

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  texts: { padding: 10, gap: 6 },
  headline: {
    fontSize: adaptW(13),
    lineHeight: LINE,
    fontWeight: '600',
    color: colors.title,
  },
  room: { color: 'transparent' },
  tag: {
    position: 'absolute',
    left: 10,
    top: 10,
    height: LINE,
    paddingHorizontal: 5,
    justifyContent: 'center',
    borderRadius: radii.s,
  },
  tagText: { fontSize: adaptW(10), lineHeight: 14, color: colors.white },
});
