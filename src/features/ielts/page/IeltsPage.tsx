import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '#/core/settings/config';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { type LoadingStatus, LoadingView } from '#/ui/loading/LoadingView';
import { colors } from '#/ui/theme';
import { artUrl, Backdrop } from './Art';
import { tints } from './tints';

type Props = Pick<ComponentProps<typeof HeaderV2>, 'title' | 'pageInfo' | 'onPressLeft'> & {
  /** A picture's name, or a ground of the screen's own. */
  ground?: string | ReactNode;
  /** A dark ground, under a white header. */
  isDark?: boolean;
  /** The screen as a card of the mini program. */
  share?: { title?: string; path: string; onPress?: () => void };
  status?: LoadingStatus;
  onRefresh?: () => void;
  /** Stays while the body loads or has failed. */
  footer?: ReactNode;
  children?: ReactNode;
};

const BANK = '雅思口语题库';

/** The frame of all speaking screens: a ground, a clear header over it, and the body. */
export function IeltsPage({
  ground = 'assets/yasi_detail_bg.png',
  isDark,
  share,
  status = 'success',
  onRefresh,
  footer,
  children,
  ...header
}: Props) {
  return (
    <View style={[styles.page, isDark && styles.dark]}>
      {typeof ground === 'string' ? <Backdrop name={ground} fit="cover" /> : ground}
      <HeaderV2
        {...header}
        style={styles.header}
        barStyle={isDark ? 'light-content' : 'dark-content'}
        onlyWxProgram
        addLog={share?.onPress}
        shareOption={
          share && {
            shareTitle: share.title ?? BANK,
            shareText: BANK,
            shareIcon: artUrl('assets/yasi_cover.png'),
            shareLink: config.shareHost,
            shareWXMinPath: share.path,
          }
        }
      />
      <View style={[styles.body, isDark && status !== 'success' && styles.page]}>
        <LoadingView loadingStatus={status} onRefresh={() => onRefresh?.()}>
          {children}
        </LoadingView>
      </View>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.page },
  /** The header is white before the picture has come, too. */
  dark: { backgroundColor: tints.blue },
  header: { backgroundColor: 'transparent' },
  body: { flex: 1 },
});
