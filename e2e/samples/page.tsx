/*
 * Shows the loading, empty, error and footer views on one page, each under its name, so that they
 * can be seen and driven by hand. One status held here sets what Page is told: the buttons, the
 * refresh handlers of the error samples and the bar at the foot write it, and Page's own refresh
 * puts it back to success. The small Loading is driven apart from that status, through a ref.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AnimatedLoading } from '#/ui/page/AnimatedLoading';
import { EmptyView } from '#/ui/page/EmptyView';
import { Loading, type LoadingHandle } from '#/ui/page/Loading';
import { LoadingError } from '#/ui/page/LoadingError';
import { type LoadingStatus, LoadingView } from '#/ui/page/LoadingView';
import { LoadMoreFooter } from '#/ui/page/LoadMoreFooter';
import { Page } from '#/ui/page/Page';
import { SafeBtn } from '#/ui/page/SafeBtn';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/** The views that stand for content, and the bars at a screen's foot. */
export function Sample() {
  // Starts at success, so the samples are asked for at once. The LoadingView below has a fixed
  // error status and does not read this one; its refresh only moves the page to loading.
  const [status, setStatus] = useState<LoadingStatus>('success');
  // Null until Loading is mounted, hence the optional calls in the two buttons: a press before
  // that does nothing.
  const loading = useRef<LoadingHandle>(null);

  return (
    <Page title="页面" status={status} onRefresh={() => setStatus('success')}>
      <ScrollView>
        <Case name="Page">
          <Button label="加载中" onPress={() => setStatus('loading')} />
          <Button label="加载失败" onPress={() => setStatus('error')} />
        </Case>
        <Case name="AnimatedLoading, Loading">
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <AnimatedLoading />
            <Button label="显示" onPress={() => loading.current?.show()} />
            <Button label="隐藏" onPress={() => loading.current?.hide()} />
            <Loading ref={loading} />
          </View>
        </Case>
        <Case name="LoadMoreFooter">
          <LoadMoreFooter length={5} isEnd={false} />
          <LoadMoreFooter length={5} isEnd />
          <LoadMoreFooter length={5} isEnd endText="到底了" backgroundColor="#F7F9FC" />
        </Case>
        <Case name="EmptyView">
          <EmptyView title="暂无相关数据" style={{ height: 300 }} />
        </Case>
        <Case name="LoadingError">
          <LoadingError onRefresh={() => setStatus('loading')} />
        </Case>
        <Case name="LoadingView">
          <View style={{ height: 620 }}>
            <LoadingView loadingStatus="error" onRefresh={() => setStatus('loading')} />
          </View>
        </Case>
      </ScrollView>
      <SafeBtn onPress={() => setStatus('loading')}>保存</SafeBtn>
    </Page>
  );
}
