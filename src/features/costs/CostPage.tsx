/*
 * Stacks a cost screen from its ground, bar, scrolling content, footer, spacer and overlay. Each
 * scroll event decides whether the bar is solid and then hands the offset to the caller. Through
 * `ref` the caller gets the scroll view itself and can move the page.
 */
import { type ComponentRef, type ReactNode, type Ref, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HEIGHT_HEADER } from '#/core/device/layout';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { type LoadingStatus, LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { CostPicture } from './CostPicture';
import { palette } from './palette';

/**
 * The mounted scroll view, on which a caller can use `scrollTo`.
 */
export type PageScroller = ComponentRef<typeof ScrollView>;

type Props = {
  ref?: Ref<PageScroller>;
  title?: string;
  /** Beyond this offset the bar is white and shows the title. */
  solidFrom?: number;
  ground?: ReactNode;
  /**
   * Left out, it counts as success, so the children show at once.
   */
  status?: LoadingStatus;
  onRefresh?: () => void;
  onScroll?: (offset: number) => void;
  /**
   * Also settles the bottom spacer: without a footer it is transparent and the ground shows
   * through.
   */
  footer?: ReactNode;
  /** Over page, bar and footer. */
  overlay?: ReactNode;
  children: ReactNode;
};

/** The frame of the three cost screens: a page that scrolls over a picture and under a floating bar. */
export function CostPage({
  ref,
  title = '留学费用预算方案',
  solidFrom = 20,
  ground = <CostPicture name="result_bg" />,
  status = 'success',
  ...props
}: Props) {
  // Setting the same value again changes nothing, so the handler may do it on every event.
  const [isSolid, setSolid] = useState(false);
  return (
    <View style={styles.page}>
      {ground}
      <CustomHeader title={isSolid ? title : ''} style={[styles.bar, !isSolid && styles.clear]} />
      <LoadingView loadingStatus={status} onRefresh={props.onRefresh}>
        <ScrollView
          ref={ref}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset } }) => {
            // The limit itself is still clear: with 20, the bar turns solid just above 20.
            setSolid(contentOffset.y > solidFrom);
            props.onScroll?.(contentOffset.y);
          }}
          contentContainerStyle={styles.content}
        >
          {props.children}
        </ScrollView>
      </LoadingView>
      {props.footer}
      <BottomSafeSpacer backgroundColor={props.footer ? undefined : 'transparent'} />
      {props.overlay}
    </View>
  );
}

/**
 * The bar is out of the flow, so `content` needs the header's height as padding or its first rows
 * would start beneath the bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: palette.cream },
  bar: { position: 'absolute', top: 0 },
  clear: { backgroundColor: 'transparent' },
  content: { paddingTop: HEIGHT_HEADER },
});
