/*
 * Prints the props it gets from the home tab and puts the callbacks among them behind buttons,
 * with fixed arguments. Calls also come the other way: the parent reaches two methods through the
 * ref, and an event on the shared bus shows a toast.
 */
import { useEffect, useImperativeHandle } from 'react';
import { ScrollView } from 'react-native';
import { events } from '#/core/events';
import { toast } from '#/core/toast';
import type { FollowProps } from '#/features/home/page/FollowPlace';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

/** Stands on the home tab for the updates and uses everything that they get. */
export function Sample({ ref, selectId, hasHeader, showPushOpen, ...home }: FollowProps) {
  // Takes the text first and returns the handler, so nothing happens until the parent calls it.
  // The handler then takes the shadow away before it reports.
  const answer = (text: string) => () => {
    home.setShowShadow(false);
    toast.info(text);
  };
  // Without a dependency list the handle is rebuilt after each render, so its methods use the
  // `home` callbacks of the latest props.
  useImperativeHandle(ref, () => ({
    onUnfollow: answer('移出'),
    onFollowNoLike: answer('不喜欢'),
  }));
  // The result of events.on is returned to React as the effect's cleanup. The empty list ties the
  // subscription to the mount, so rerenders don't add listeners.
  useEffect(() => events.on('homeFollowRefrsh', () => toast.info('回到顶部并刷新')), []);

  return (
    <ScrollView contentContainerStyle={{ alignItems: 'flex-start' }}>
      <Text>{`第${selectId}页，${hasHeader ? '有' : '没有'}标题`}</Text>
      {showPushOpen && <Text>院校动态更新抢先知</Text>}
      <Button label="上面的菜单" onPress={() => home.saveFollowShadowInfo(200)} />
      <Button label="下面的菜单" onPress={() => home.saveFollowShadowInfo(700)} />
      <Button label="再次打开菜单" onPress={() => home.setShowShadow(true)} />
      <Button label="滚动" onPress={() => home.setIsScrolling(true)} />
      <Button label="停止" onPress={() => home.setIsScrolling(false)} />
      <Button label="有箭头" onPress={() => home.setShowFollowArrayup(true)} />
      <Button label="没有箭头" onPress={() => home.setShowFollowArrayup(false)} />
      <Button
        label="位置"
        onPress={() => home.setCurrentData({ scroll_top: 120, content_height: 3000 })}
      />
    </ScrollView>
  );
}
