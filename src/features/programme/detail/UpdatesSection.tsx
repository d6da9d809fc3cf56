/*
 * Shows how often a programme was updated in the past year and previews the first entries of its
 * record list. Beyond the preview, a button opens a sheet that receives the whole list and the
 * statistics to filter it by. The rows report their toggling to the surrounding section through
 * `SectionContext`.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SectionContext } from '#/ui/detail/SectionContext';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { Volume2 } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ProjectItem } from '../cards/ProjectItem';
import { ProjectUpdatesModal } from '../cards/ProjectUpdatesModal';
import type { SectionProps } from './SectionProps';

/**
 * With 3 updates all are shown and there is no button; with 4, three are shown and the button
 * appears.
 */
const FEW = 3;

export function UpdatesSection({ info }: SectionProps) {
  // The context may hold nothing, in which case the rows simply get no `onToggle`.
  const section = use(SectionContext);
  const sheet = useLayer();
  const updates = info.record_list ?? [];
  // Carries its own leading comma, so the notice still reads as a finished sentence when there is
  // no date.
  const latest = info.newst_date ? `，最近更新时间 ${info.newst_date}` : '';

  return (
    <SectionBox title="项目动态">
      <View style={styles.notice}>
        <Volume2 size={14} color={colors.brand} />
        <Text style={styles.text}>{`近1年累计更新${info.count_year ?? 0}次${latest}`}</Text>
      </View>
      {updates.slice(0, FEW).map((update, index) => (
        <ProjectItem
          // biome-ignore lint/suspicious/noArrayIndexKey: an update has no id
          key={index}
          item={update}
          onToggle={section?.show}
        />
      ))}
      {updates.length > FEW && <SeeAllButton label="查看全部项目动态" onPress={sheet.open} />}
      <ProjectUpdatesModal layer={sheet} list={updates} filter={info.statistics} />
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    padding: 8,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  text: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.brand },
});
