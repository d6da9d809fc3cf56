import { StyleSheet } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { HEIGHT } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SquarePen } from '#/ui/icons';
import { Draggable } from '#/ui/scroll/Draggable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

export const FEEDBACK_SCENE = 2;

/** Floats over search results and asks how good they are. */
export function FeedbackButton({ keyword, post }: { keyword: string; post: PostRecord }) {
  const open = () => {
    post({ button_id: ClickTypes.FeedBack, module_name: keyword });
    void stores.onePassStore.login(`${IntegralUrlPrefix()}/integral-form?scene=${FEEDBACK_SCENE}`);
  };
  return (
    <Draggable Y={HEIGHT / 1.3} onPress={open} style={styles.disc} positionStyle={styles.onTop}>
      <SquarePen size={16} color={colors.text} />
      <Text style={styles.word}>反馈</Text>
    </Draggable>
  );
}

const styles = StyleSheet.create({
  onTop: { zIndex: 200 },
  disc: {
    width: 47,
    height: 47,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(38,62,110,0.16)',
  },
  word: { fontSize: 10, lineHeight: 15, color: colors.text },
});
