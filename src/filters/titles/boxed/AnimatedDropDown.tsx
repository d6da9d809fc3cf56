/*
 * Shows a filter title as a white box and reports taps on it. The title for the order becomes an
 * icon button, and the others go to `FilterTab` with a look of their own. Nothing is kept here:
 * whether it is open follows from the bar's `show` and `curTab`, and a tap only hands the wish and
 * the index to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { ArrowUpDown } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import type { TitleProps } from '../AnimatedDropDown';
import { givesWay } from '../givesWay';

const GREY = '#2C2D2E';

/** One title of a filter bar as a small white box. The one for the order is an icon. */
export function AnimatedDropDown({ title, name, index, curTab, show, style, onPress }: TitleProps) {
  const isOpen = show && index === curTab;
  // The wish concerns the whole bar: while another title's panel is open this sends false, and the
  // receiver must tell by the index.
  const press = () => onPress(!show, index);
  // The icon shows no text, so the choice or the title becomes its spoken label.
  if (title === '排序规则') {
    return (
      <Touchable
        aria-label={name || title}
        aria-expanded={isOpen}
        onPress={press}
        style={[styles.box, styles.icon, style]}
      >
        <ArrowUpDown size={adaptW(13)} color={isOpen || name ? colors.deepBlue : GREY} />
      </Touchable>
    );
  }
  return (
    <FilterTab
      title={title}
      name={name}
      isOpen={isOpen}
      onPress={press}
      look={{
        fontSize: adaptW(12),
        fontWeight: '500',
        arrowSize: 9,
        activeColor: colors.deepBlue,
        titleColor: GREY,
        arrowColor: GREY,
        isActiveWhileOpen: true,
        cell: [styles.box, givesWay(name || title), style],
      }}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'auto',
    height: adaptW(26),
    paddingHorizontal: adaptW(8),
    borderRadius: adaptW(4),
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px #0000001A',
  },
  icon: { justifyContent: 'center', alignItems: 'center' },
});
