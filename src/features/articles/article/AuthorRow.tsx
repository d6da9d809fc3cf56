import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { openTextLink } from '#/navigation/openTextLink';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { authorRowOf, avatarOf, dateOf, rankOf } from './articleRules';
import { FollowAuthor } from './FollowAuthor';
import { Person } from './Person';
import type { WholeArticle } from './records';

type Props = {
  article: WholeArticle;
  adviserId?: string;
  isFollow: boolean;
  record: FooterRecord;
};

/** Who wrote an article, when, and how many have read it. */
export function AuthorRow({ article, adviserId, isFollow, record }: Props) {
  const { author } = article;
  const kind = authorRowOf(author, adviserId);
  if (!author || kind === 'line') return <SourceLine article={article} />;
  const readers = ` 阅读量：${article.reading ?? 0}`;

  if (kind === 'school') {
    const openSchool = () => {
      if (author.userid) newRouteTo(addressTo('followdetail', { id: author.userid, type: 1 }));
    };
    return (
      <View style={styles.row}>
        <Person author={author} note={`${dateOf(article)}    ${readers}`} onPress={openSchool} />
        <FollowAuthor author={author} isFollow={isFollow} record={record} />
      </View>
    );
  }

  const openConsultant = () => {
    const id = author.adviser_id ?? '';
    record(ClickTypes.Adviser, { related_id: id });
    newRouteTo(addressTo('adviser', { id, t: '1018' }));
  };
  return (
    <Touchable onPress={openConsultant} style={styles.row}>
      <Person author={author} note={rankOf(author)} />
      <View style={styles.end}>
        <Text style={styles.note}>{dateOf(article)}</Text>
        <Text style={styles.note}>{readers}</Text>
      </View>
    </Touchable>
  );
}

function SourceLine({ article }: { article: WholeArticle }) {
  const { author, media_origin, media_originurl, reading } = article;
  const avatar = author && avatarOf(author);
  const source = media_originurl ? (
    <Text role="link" onPress={() => openTextLink(media_originurl)} style={styles.link}>
      {media_origin}
    </Text>
  ) : (
    media_origin
  );
  return (
    <View style={styles.row}>
      {avatar ? <CacheImage source={{ uri: avatar }} style={styles.avatar} /> : null}
      {media_origin || author?.name ? (
        <Text numberOfLines={1} style={[styles.note, styles.source]}>
          {media_origin ? <>来源: {source}</> : author?.name}
        </Text>
      ) : null}
      <Text style={[styles.note, styles.date]}>{dateOf(article)}</Text>
      {Number(reading) > 0 && <Text style={styles.note}>{`阅读量:${reading}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  end: { alignItems: 'flex-end' },
  note: { fontSize: 12, lineHeight: 19, color: colors.faint },
  avatar: { width: 15, height: 15, borderRadius: 7.5 },
  source: { flexShrink: 1 },
  link: { color: colors.link },
  date: { flexShrink: 0, marginRight: 'auto' },
});
