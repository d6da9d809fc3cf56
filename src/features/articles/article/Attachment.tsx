import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { copyText } from '#/core/device/copyText';
import { toast } from '#/core/toast/toast';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { fileNameOf } from './articleRules';
import { askToLogIn } from './askToLogIn';
import type { WholeArticle } from './records';
import { Section } from './Section';

type Props = { id: string; article: WholeArticle; record: FooterRecord };

/** The app saves no files: students get the address, and fetch it where they work. */
export function Attachment({ id, article, record }: Props) {
  const { file_list: address, down_file_num, down_file_right } = article;
  if (!address) return null;

  const downloadPdf = async () => {
    if (down_file_right === 1 && askToLogIn(record, '附件下载登录')) return;
    record(ClickTypes.ArticlePdfDownload, { module_name: '资讯附件下载' });
    if (!(await copyText(encodeURI(address)))) return toast.error('复制失败');
    toast.info('下载地址已复制至剪切板');
    void api.downloadNum(id);
  };

  const icon = `orv-app/article/file-${address.endsWith('.pdf') ? 'pdf' : 'doc'}.png`;
  return (
    <Section title="资讯附件">
      <Touchable onPress={downloadPdf} style={styles.row}>
        <SizedPicture source={icon} width={30} height={35} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {fileNameOf(address)}
          </Text>
          <Text style={styles.count}>{`已有 ${down_file_num ?? 0} 位用户下载`}</Text>
        </View>
        <View style={styles.button}>
          <Text style={styles.label}>立即下载</Text>
        </View>
      </Touchable>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  count: { fontSize: 12, lineHeight: 18, color: colors.faint },
  button: { paddingHorizontal: 12, borderRadius: radii.pill, backgroundColor: colors.brand },
  label: { fontSize: 12, lineHeight: 28, color: colors.white },
});
