/*
 * Shows the dialog that asks for which event types a programme is followed. The question arrives
 * as the layer's value and gives the first selection; ticks are kept in `edit` until the confirm
 * button sends them through `saveSelection`, which reports an accepted set to the question. Both
 * the edit and the late closing are checked against the identity of the question object, so each
 * opening needs a new one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { holds, toggle } from '#/filters/frame/chosen';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { CalendarPicture } from '../CalendarPicture';
import { ChoiceButtons } from '../ChoiceButtons';
import type { CalendarEventType } from '../records';
import { tintOf } from './entries';
import { firstSelection, saveSelection, type TypesQuestion } from './typesQuestion';

type Props = {
  layer: LayerControl & { value: TypesQuestion | undefined };
  options: readonly CalendarEventType[];
  title?: string;
};

export function FollowTypesModal({ layer, options, title = '添加专业相关数据' }: Props) {
  const { isOpen, value: question, close } = layer;
  useModalLock('follow-types', isOpen);
  // The edit remembers its question, so ticks made for an earlier one drop out by themselves, with
  // no reset.
  const [edit, setEdit] = useState<{ question: TypesQuestion; selection: string }>();
  // The student may have cancelled and opened another programme's while the answer was on its way.
  const closeFor = useLasting((asked: TypesQuestion) => asked === question && close());
  // The question and the selection come in as arguments, so the run keeps to what was confirmed
  // even if the layer's value changes during the wait. When the server refuses, `saveSelection`
  // returns without reporting, and the dialog closes then too.
  const { submit } = useSubmit(async (_leave, asked: TypesQuestion, chosen: string) => {
    await saveSelection(asked, chosen);
    closeFor(asked);
  });
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!question) return null;
  // Before the first press the selection is derived from the question: defaults 2, 1, 3 with `ids`
  // '1,4' give '2,1,3,4', as an id that is already locked is not repeated.
  const selection = edit?.question === question ? edit.selection : firstSelection(question);

  return (
    <Layer isOpen={isOpen} onBackdrop={close} onBack={close}>
      <View style={styles.dialog}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.cards}>
          {options.slice(0, 5).map(({ id, name }) => {
            // A locked type is ticked from the start and cannot be pressed, so it stays in the set
            // that is sent. Its grey border and separate icon tell it from a free tick.
            const isLocked = holds(question.defaultIds, id);
            const isTicked = holds(selection, id);
            return (
              <Touchable
                key={id}
                role="checkbox"
                aria-checked={isTicked}
                disabled={isLocked}
                onPress={() => setEdit({ question, selection: toggle(selection, id) })}
                style={[
                  styles.card,
                  isTicked && { borderColor: isLocked ? '#989EAB' : colors.brand },
                ]}
              >
                <Text style={styles.name}>{name}</Text>
                <CalendarPicture name={`type${id}`} width={64} style={styles.picture} />
                {isTicked && (
                  <CalendarPicture
                    name={isLocked ? 'icon-defult-select' : 'icon-select'}
                    width={22}
                    style={styles.tick}
                  />
                )}
              </Touchable>
            );
          })}
        </View>
        <Text style={styles.note}>
          说明：专业面试时间、推研时间、发布录取皆来源于Orvane留学内数据，仅供参考。
        </Text>
        <ChoiceButtons onCancel={close} onConfirm={() => submit(question, selection)} />
      </View>
    </Layer>
  );
}

/**
 * The cards share one tint, whatever their type: the one that `tintOf` gives to anything but
 * competitions and internships.
 */
const { ground, title: ink } = tintOf(1);

const styles = StyleSheet.create({
  dialog: {
    width: 325,
    maxWidth: '100%',
    height: 465,
    overflow: 'hidden',
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  title: {
    fontSize: 17,
    lineHeight: 52,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  cards: { flex: 1, gap: 7, paddingHorizontal: 14 },
  card: {
    height: 54,
    justifyContent: 'center',
    paddingLeft: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ground,
    borderRadius: radii.m,
    backgroundColor: ground,
  },
  name: { fontSize: 15, fontWeight: '500', color: ink },
  picture: { position: 'absolute', top: 0, right: 14 },
  tick: { position: 'absolute', right: 0, bottom: 0 },
  note: {
    marginHorizontal: 14,
    marginBottom: 9,
    fontSize: 11,
    lineHeight: 16,
    color: colors.faint,
  },
});
