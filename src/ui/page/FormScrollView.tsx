import {
  type ComponentRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Keyboard, ScrollView, type ScrollViewProps } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';

type Scroller = ComponentRef<typeof ScrollView>;

/**
 * The scroller of everything with fields: the one being typed in stays above the keyboard, and buttons take
 * the first tap. iPhones see to that when asked. Android only follows the field when the scroller gets
 * shorter, so it must take its height from what it stands in.
 */
export function FormScrollView({
  ref,
  style,
  ...props
}: ScrollViewProps & { ref?: Ref<Scroller> }) {
  const scroller = useRef<Scroller>(null);
  useImperativeHandle(ref, () => scroller.current as Scroller, []);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (!IS_ANDROID) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
        scroller.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
          // A keyboard that changes its height finds the scroller shortened already.
          setCovered((before) => Math.max(0, before + top + height - Math.max(top, screenY)));
        }),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      {...props}
      ref={scroller}
      style={[style, covered > 0 && { marginBottom: covered }]}
    />
  );
}
