import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { Layers } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { WholeArticle } from './records';

type Props = Pick<WholeArticle, 'collections'> & { record: FooterRecord };

/** The collections that hold an article. */
export function Collections({ collections, record }: Props) {
  if (!collections?.length) return null;
  const open = (id: Id) => {
    record(ClickTypes.ArticleCollection, { related_id: id });
    newRouteTo(addressTo('articlecollection', { id }));
  };
  return (
    <View style={styles.block}>
      <Layers size={14} color={colors.faint} />
      <Text style={styles.text}>收录于合集</Text>
      {collections.map(({ collection_id, name }) => (
        <Touchable key={collection_id} onPress={() => open(collection_id)}>
          <Text style={[styles.text, styles.name]}>{`#${name ?? ''}`}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  text: { fontSize: 13, lineHeight: 28, color: colors.faint },
  name: { marginLeft: 6, color: colors.brand },
});
