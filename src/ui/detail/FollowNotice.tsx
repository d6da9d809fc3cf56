import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '#/core/time/clock';
import { ChevronRight, CircleCheck } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';
import { CollectionType } from './CollectionType';
import { isFollowType } from './followRules';

type Props = {
  kind: 'added' | 'removed';
  type: CollectionType;
  /** To where the student finds what was added. */
  onPress: () => void;
  /** It has been up long enough. A change of its kind doesn't prolong it. */
  onEnd: () => void;
};

const SHOWN_FOR = 3000;

/** Floats over the foot of a page after an item was followed, collected or given up. */
export function FollowNotice({ kind, type, onPress, onEnd }: Props) {
  const end = useEffectEvent(onEnd);
  useEffect(() => clock.after(SHOWN_FOR, () => end()), []);

  const isFollow = isFollowType(type);
  if (kind === 'removed') {
    return (
      <View style={styles.place}>
        <View role="alert" style={[styles.tag, { width: isFollow ? 145 : 135 }]}>
          <Text style={styles.tagText}>{isFollow ? '已移出选校清单' : '收藏已取消'}</Text>
        </View>
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <Touchable onPress={onPress} style={styles.card}>
        <CircleCheck size={26} color={colors.white} fill={colors.good} />
        <View style={styles.texts}>
          <Text style={styles.title}>{isFollow ? '已加入选校清单' : '收藏成功'}</Text>
          {isFollow && (
            <Text style={styles.text}>
              {`可以在“首页-动态”查看${type === CollectionType.海外院校 ? '学校' : '专业'}动态哦～`}
            </Text>
          )}
        </View>
        <Text style={styles.link}>{isFollow ? '去看看' : '收藏列表'}</Text>
        <ChevronRight size={14} color={colors.brand} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 100,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spaces.m,
    paddingHorizontal: spaces.l,
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px #0000001F',
  },
  texts: { flexShrink: 1, marginLeft: spaces.s, marginRight: spaces.l },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  text: { marginTop: 2, fontSize: 12, lineHeight: 17, color: colors.faint },
  link: { flexShrink: 0, fontSize: 13, lineHeight: 18, color: colors.brand },
  tag: {
    height: 40,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#262626E6',
  },
  tagText: { fontSize: 14, lineHeight: 20, color: colors.white },
});
