/*
 * Lists a few linked articles and, where the server has more, a button to their full list. Both
 * ways out record the tap before they navigate.
 */
import { ClickTypes } from '#/api/analytics';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { NewCardArticle } from '../articles/NewCardArticle';
import type { LinkedArticle } from './records';

type Props = {
  articles: readonly LinkedArticle[];
  /** How many the server has, and the address of their list. */
  count?: number | null;
  allAddress: string;
  postAnalyticsData: PostRecord;
};

/**
 * With a `count` of 3 the button stays away, with 4 it shows. The article at index 2 is drawn as
 * the last one, and in a shorter list the final one is.
 */
const FEW = 3;

/** The section 留学资讯. */
export function ArticleSection({ articles, count, allAddress, postAnalyticsData }: Props) {
  const open = ({ id, url }: LinkedArticle) => {
    postAnalyticsData({ button_id: ClickTypes.ArticleDetail, related_id: id });
    newRouteTo(url);
  };
  const openAll = () => {
    postAnalyticsData({ button_id: ClickTypes.MoreArticle });
    newRouteTo(allAddress);
  };
  return (
    <SectionBox title="留学资讯">
      {articles.map((article, index) => (
        <NewCardArticle
          key={article.id}
          data={article}
          isLast={index === FEW - 1 || index === articles.length - 1}
          onPress={() => open(article)}
        />
      ))}
      {(count ?? 0) > FEW && <SeeAllButton label="查看全部留学资讯 " onPress={openAll} />}
    </SectionBox>
  );
}
