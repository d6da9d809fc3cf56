import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20, WIDTH } from '#/core/device/layout';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { RootNavigation } from '#/navigation/RootNavigation';
import { Btn } from '#/ui/buttons/Btn';
import { ChevronRight } from '#/ui/icons';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import type { DocInfo } from '../records';
import type { Offer } from './offerOf';

const PAGE_WIDTH = WIDTH - 2 * PD_20;

type Props = { doc: DocInfo; offer: Offer | null; onAccept: () => void };

/** What everybody may see of a document, and the way to the rest. */
export function DocSheet({ doc, offer, onAccept }: Props) {
  const { title, url } = doc;
  const images = doc.images ?? [];
  const figures = [
    `${doc.read_num ?? 0}阅读`,
    `${doc.pay_num ?? 0}兑换`,
    `${doc.up_at ?? ''}上传`,
    `${doc.page ?? 0}页`,
  ];
  return (
    <View style={styles.sheet}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.figures}>
        {figures.map((figure, index) => (
          <Text key={figure} style={[styles.figure, index > 0 && styles.barred]}>
            {figure}
          </Text>
        ))}
      </View>
      {images.map((uri, index) => (
        <Touchable
          key={uri}
          aria-label={`预览第${index + 1}页`}
          activeOpacity={1}
          onPress={() => stores.imageStore.openModalList(images, index)}
        >
          <AutoImage source={{ uri }} width={PAGE_WIDTH} style={styles.preview} />
        </Touchable>
      ))}
      {offer ? (
        <>
          <Text style={styles.trial}>本文为付费文档，仅可试读部分内容</Text>
          <Btn onPress={onAccept}>{offer.button}</Btn>
        </>
      ) : (
        <Touchable
          onPress={() => RootNavigation.navigate('docread', { url, title })}
          style={[BaseStyle.row, styles.readOn]}
        >
          <Text style={styles.link}>您已兑换，继续阅读全文</Text>
          <ChevronRight size={18} color={colors.link} />
        </Touchable>
      )}
      {!isSet(doc.origin) && (
        <Text style={styles.disclaimer}>
          {`免责声明：该资料来自网络搜集整理，版权归原作者所有。如涉及版权等问题，请致电${config.hotline}配合处理。`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: spaces.m,
    padding: PD_20,
    paddingTop: spaces.m,
    borderBottomWidth: 8,
    borderColor: colors.page,
  },
  title: { fontSize: 21, lineHeight: 30, fontWeight: '600', color: colors.title },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  figure: { fontSize: 12, lineHeight: 14, color: colors.faint },
  barred: { paddingLeft: spaces.s, borderLeftWidth: 1, borderColor: colors.line },
  /** As large as a sheet of paper until it is measured. */
  preview: {
    width: PAGE_WIDTH,
    height: PAGE_WIDTH * Math.SQRT2,
    borderWidth: 1,
    borderColor: colors.line,
  },
  trial: {
    marginTop: spaces.s,
    fontSize: 13,
    lineHeight: 18,
    color: colors.text,
    textAlign: 'center',
  },
  readOn: { justifyContent: 'center', height: 44 },
  link: { fontSize: 16, lineHeight: 22, color: colors.link },
  disclaimer: { fontSize: 11, lineHeight: 17, color: colors.faint },
});
