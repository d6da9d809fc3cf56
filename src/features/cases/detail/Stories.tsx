/*
 * Lists the stories that come with a case, each with its cover, a title of at most two lines and
 * its date. A tap passes the article's address and the click to `go`, which records it and then
 * navigates. Without stories only the titled box would be left, so caseSections leaves the section
 * out then.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { addressTo } from '#/navigation/addressTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { SectionProps } from './SectionProps';

/**
 * Spread into each tap's event, which adds the story's id as related_id.
 */
const CLICK = { button_id: ClickTypes.ArticleDetail, module_name: '学员故事' };

export const Stories = ({ detail, go }: SectionProps) => (
  <SectionBox title="学员故事">
    {detail.stories?.map(({ id, cover, title, create_at }) => (
      <Touchable
        key={id}
        onPress={() => go(addressTo('article', { id }), { ...CLICK, related_id: id })}
        style={styles.story}
      >
        <SizedPicture source={cover} width={56} contentFit="contain" style={styles.cover} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.date}>{create_at}</Text>
        </View>
      </Touchable>
    ))}
  </SectionBox>
);

/**
 * The texts fill the width beside the cover, and space-between sets the title at the top and the
 * date at the bottom.
 */
const styles = StyleSheet.create({
  story: { flexDirection: 'row', gap: 10, paddingVertical: 6 },
  cover: { borderRadius: radii.s, backgroundColor: colors.page },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 14, lineHeight: 20, color: colors.title },
  date: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
