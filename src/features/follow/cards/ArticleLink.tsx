/*
 * Wraps the words of an article card in one touch target that opens the article and records the
 * click. The caller supplies the children below the title, and they share the same tap.
 */
import type { ReactNode } from 'react';
import type { ArticleContent } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import type { CardProps } from './CardProps';
import { cardStyles } from './cardStyles';

type Props = CardProps<ArticleContent> & { children: ReactNode };

/** An article's title and whatever else opens it. */
export function ArticleLink({ info: { id, content }, postAnalyticsData, children }: Props) {
  // Navigation comes first, then the record. The record carries the update's id, while the route
  // gets the article's own id from the content.
  const open = () => {
    newRouteTo(addressTo('article', { id: content?.article_id }));
    postAnalyticsData({
      button_id: ClickTypes.FollowDetail,
      related_id: id,
      module_name: '消息类型：文章资讯',
    });
  };
  return (
    <Touchable activeOpacity={0.7} onPress={open} style={cardStyles.words}>
      {Boolean(content?.title) && (
        <Text numberOfLines={1} style={cardStyles.title}>
          {content?.title}
        </Text>
      )}
      {children}
    </Touchable>
  );
}
