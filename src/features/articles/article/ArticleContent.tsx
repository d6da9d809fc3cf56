import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { CardAdviser } from '#/cards/advisers/CardAdviser';
import { ArticleListItem } from '#/cards/articles/ArticleListItem';
import type { ArticleRecord } from '#/cards/records';
import { PD_20, WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { type FooterPage, footerRecord } from '#/ui/detail/footerRecord';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ArticleBody } from './ArticleBody';
import { Attachment } from './Attachment';
import { AuthorRow } from './AuthorRow';
import { hasAuthorCard } from './articleRules';
import { Collections } from './Collections';
import type { WholeArticle } from './records';
import { Section } from './Section';

type Props = {
  id: string;
  adviserId?: string;
  article: WholeArticle & { recommeds: readonly ArticleRecord[] };
  pageData: FooterPage;
  /** The school that wrote it. */
  isFollow: boolean;
  isClipped: boolean;
  onLocked: () => void;
};

const WidePicture = ({ uri }: { uri?: string | null }) =>
  uri ? <AutoImage source={{ uri }} width={WIDTH - 2 * PD_20} /> : null;

/** All of an article that scrolls. */
export function ArticleContent({ id, adviserId, article, pageData, isFollow, ...gate }: Props) {
  const { author, recommeds } = article;
  const record = footerRecord(pageData);
  const openRelated = (related_id: Id) => {
    record(ClickTypes.ArticleDetail, { module_name: '相关推荐', related_id });
    newRouteTo(addressTo('article', { id: related_id }));
  };

  return (
    <View style={styles.content}>
      <Text role="heading" style={styles.title}>
        {article.title}
      </Text>
      <AuthorRow article={article} adviserId={adviserId} isFollow={isFollow} record={record} />
      <Collections collections={article.collections} record={record} />
      <View style={styles.body}>
        <WidePicture uri={article.head_img} />
        <ArticleBody {...gate} article={article} record={record} />
        <WidePicture uri={article.bottom_img} />
      </View>
      <Attachment id={id} article={article} record={record} />
      {author && hasAuthorCard(author, adviserId) && (
        <Section title="本文作者">
          <CardAdviser
            data={{ ...author, id: author.adviser_id ?? '', name: author.name ?? '' }}
            pageData={pageData}
            t1="1019"
            t2="1020"
          />
        </Section>
      )}
      {recommeds.length > 0 && (
        <Section title="相关推荐">
          {recommeds.map((row) => (
            <ArticleListItem key={row.id} data={row} onPress={() => openRelated(row.id)} />
          ))}
        </Section>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, paddingHorizontal: PD_20, paddingTop: 12, paddingBottom: 24 },
  title: { fontSize: 22, lineHeight: 31, fontWeight: '600', color: colors.title },
  body: { gap: 10 },
});
