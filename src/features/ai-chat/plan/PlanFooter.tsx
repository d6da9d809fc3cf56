/*
 * Draws the bar at the bottom of the plan page in one of two forms. While the list is being
 * managed it offers select all, cancel and delete, which go straight to the page store; otherwise
 * it offers sharing, managing and downloading, which apart from managing are left to the caller.
 * The store's methods are passed bare as handlers, which works because PlanPage binds them to
 * itself.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14 } from '#/core/device/layout';
import { Download, type Icon, MessagesSquare, Settings, Share2 } from '#/ui/icons';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from '../Button';
import { Tick } from '../Tick';
import { useIsWhite } from '../useIsWhite';
import { LIST_TAB, type PlanPage } from './PlanPage';

/**
 * The icon prop has a capital letter because JSX takes a lower-case tag for a built-in element,
 * not for a variable.
 */
const Tool = ({ Sign, label, onPress }: { Sign: Icon; label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.tool}>
    <Sign size={20} strokeWidth={1.6} color={colors.title} />
    <Text style={[BaseStyle.f10, styles.dark]}>{label}</Text>
  </Touchable>
);

/**
 * onDownload may return anything, a promise included; the button passes it on as a plain press
 * handler.
 */
type Props = {
  page: PlanPage;
  onShare: () => void;
  onDownload: () => unknown;
  onConsult: () => void;
};

export const PlanFooter = observer(function PlanFooter({
  page,
  onShare,
  onDownload,
  onConsult,
}: Props) {
  // Decides solely whether the consulting button appears; the other tools don't depend on it.
  const isWhite = useIsWhite();
  // Managing belongs to the list. Switching to the comparison doesn't end it, so that tab shows
  // the ordinary bar, and coming back to the list brings the managing bar and the ticks back.
  const isList = page.tab === LIST_TAB;
  return (
    <View>
      <ShadowTop />
      {isList && page.isManaging ? (
        <View style={styles.bar}>
          <Touchable
            role="checkbox"
            aria-checked={page.isAllSelected}
            onPress={page.chooseAll}
            style={styles.all}
          >
            <Tick checked={page.isAllSelected} />
            <Text style={[BaseStyle.f14, styles.dark]}>全选</Text>
          </Touchable>
          <Button
            label="取消"
            look="outlined"
            size={15}
            onPress={page.cancelEdit}
            style={styles.button}
          />
          <Button
            label="删除"
            look="danger"
            size={15}
            onPress={page.delMajor}
            style={styles.button}
          />
        </View>
      ) : (
        <View style={styles.bar}>
          <Tool Sign={Share2} label="分享" onPress={onShare} />
          {isList && <Tool Sign={Settings} label="管理" onPress={page.manage} />}
          <Button
            label="下载"
            size={15}
            icon={<Download size={16} color={colors.white} />}
            onPress={onDownload}
            style={styles.button}
          />
          {isWhite && (
            <Button
              label="咨询选校方案"
              size={15}
              icon={<MessagesSquare size={16} color={colors.white} />}
              onPress={onConsult}
              style={[styles.button, styles.wide]}
            />
          )}
        </View>
      )}
      <BottomSafeSpacer />
    </View>
  );
});

/**
 * The tools keep a fixed width of 40 and the buttons share the rest by flex: with download at 1
 * and consulting at 1.7, consulting gets 1.7 of 2.7 parts.
 */
const styles = StyleSheet.create({
  bar: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: PD_14,
    backgroundColor: colors.white,
  },
  tool: { width: 40, alignItems: 'center', gap: 2 },
  dark: { color: colors.title },
  all: { flex: 1.4, height: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { flex: 1, height: 40 },
  wide: { flex: 1.7 },
});
