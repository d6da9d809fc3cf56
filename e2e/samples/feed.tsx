/*
 * Shows rows of the article feed and its topic cards with fixed data, each under a heading. Every
 * entry of ROWS goes through the same ArticleFeedRow, which tells the kinds apart by the record
 * itself. dislikeNum holds 4, the id of the 不感兴趣的文章 row, so those two numbers must change
 * together. Pressing a row calls openArticle, as opposed to the toast that changeShadow shows.
 */
import { ScrollView } from 'react-native';
import type { FeedArticle, FeedRow } from '#/api/records/home';
import { ArticleFeedRow } from '#/cards/feed/ArticleFeedRow';
import { RECOMMENDED } from '#/cards/feed/articleFeed';
import { feedKinds } from '#/cards/feed/feedKinds';
import { openArticle } from '#/cards/feed/openArticle';
import { SpecialTopics } from '#/cards/feed/SpecialTopics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { openTab } from '#/navigation/openTab';
import { Page } from '#/ui/page/Page';
import { colors } from '#/ui/theme';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const cover = (size: string, name: string) => contentUrl(`cover/${size}/${name}.png`);

/**
 * The base of most rows below, which spread it and override what makes them special. A change here
 * therefore shows in several rows.
 */
const article: FeedArticle = {
  id: 1,
  title: '申请伦敦大学学院数据科学，文书应该突出什么？三位拿到offer的同学这样说',
  abstract:
    '个人陈述不必罗列所有经历。选两三段与方向最相关的讲深讲透，说明它们怎样把你带到这个项目。',
  cover: cover('400x300', '申请攻略1'),
  article_kind: 1,
  cover_type: 1,
  level_limit: 2,
  reading: 12_840,
  time: '2026-03-01 00:30:00',
};
/**
 * Adding 10 to the position gives ids 10 to 13, clear of the ids 1 to 4 that the other rows use.
 */
const latest = ['陆景行老师', '', '方可老师', ''].map((name, place) => ({
  ...article,
  id: place + 10,
  name,
}));

/** Rows that the news screen shows, and those that a student seldom sees. */
const ROWS: Record<string, FeedRow> = {
  最新四篇: { type: 'latest_article', list: latest },
  '签约专享，可收起': article,
  竖屏视频: {
    ...article,
    id: 2,
    article_kind: 2,
    hot_cover: cover('300x400', '院校解析2'),
    video_format: 0,
    video_length: '00:04:09',
  },
  '案例，四张图': {
    ...article,
    id: 3,
    id_news: 7,
    type: 3,
    cover_type: 2,
    covers: [1, 2, 3, 4].map((place) => cover('400x300', `录取案例${place}`)),
  },
  不感兴趣的文章: { ...article, id: 4 },
  满意度: { type: 'survey-card' },
};

/**
 * Waits for the topic entry before switching tabs, so the request is over when the feed comes into
 * view. If it fails, the tab is not opened.
 */
async function showInFeed() {
  await stores.homeStore.getTopicEntry();
  openTab('course');
}

/** The cards of the article feed. */
export const Sample = () => (
  <Page title="资讯卡片">
    <ScrollView style={{ backgroundColor: colors.page }}>
      {Object.entries(ROWS).map(([name, data], index) => (
        <Case key={name} name={name}>
          <ArticleFeedRow
            data={data}
            type={RECOMMENDED}
            index={index}
            kind={feedKinds.news}
            onPress={(one) => openArticle(one, feedKinds.news.pageId)}
            changeShadow={(pageY, id) => toast.text(`${id}: ${Math.round(pageY)}`)}
            dislikeNum={[4]}
          />
        </Case>
      ))}
      <Case name="专题">
        {[1, '2', 3, 4].map((topic_type) => (
          <SpecialTopics
            key={topic_type}
            data={{ id: 3, title: '双非背景拿到的百强录取', topic_type }}
            pageInfo={{ id: feedKinds.news.pageId }}
          />
        ))}
      </Case>
      <Button label="在发现页显示专题" onPress={() => void showInFeed()} />
    </ScrollView>
  </Page>
);
