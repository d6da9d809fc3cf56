import { Fragment, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '../layers/Layer';
import type { LayerControl } from '../layers/useLayer';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Action = { id: string | number; name: string };

type Props<A extends Action> = {
  /** `const sheet = useLayer()`, `sheet.open()`. */
  layer: LayerControl;
  action: readonly A[];
  title?: string;
  onSelect?: (action: A, index: number) => void;
  cancelText?: string;
  /** Each time the sheet closes, for whatever reason. */
  onCancel?: () => void;
};

/** A few actions to choose from, at the foot of the screen. */
export function ActionSheet<A extends Action>({
  layer,
  action,
  title,
  onSelect,
  cancelText = '取消',
  onCancel,
}: Props<A>) {
  const { isOpen, close } = layer;
  const { bottom } = useSafeAreaInsets();

  const wasOpen = useRef(false);
  const tellClosed = useEffectEvent(() => onCancel?.());
  useEffect(() => {
    if (wasOpen.current && !isOpen) tellClosed();
    wasOpen.current = isOpen;
  }, [isOpen]);

  const select = (chosen: A, index: number) => {
    onSelect?.(chosen, index);
    close();
  };

  return (
    <Layer
      isOpen={isOpen}
      motion="rise"
      duration={200}
      backdropColor="rgba(0,0,0,0.6)"
      onBackdrop={close}
      onBack={close}
    >
      <View style={[styles.sheet, { paddingBottom: bottom > 20 ? bottom - 20 : bottom }]}>
        {title && (
          <>
            <Text numberOfLines={1} style={[styles.row, styles.title]}>
              {title}
            </Text>
            <View style={styles.line} />
          </>
        )}
        {action.map((one, index) => (
          <Fragment key={one.id}>
            {index > 0 && <View style={styles.line} />}
            <Touchable onPress={() => select(one, index)}>
              <Text numberOfLines={1} style={styles.row}>
                {one.name}
              </Text>
            </Touchable>
          </Fragment>
        ))}
        <View style={styles.band} />
        <Touchable onPress={close}>
          <Text style={styles.row}>{cancelText}</Text>
        </Touchable>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },
  row: { height: 50, fontSize: 16, lineHeight: 50, color: '#252525', textAlign: 'center' },
  title: { fontSize: 14, color: '#323233' },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#ebedf0' },
  band: { height: 8, backgroundColor: '#f7f8fa' },
});
