/*
 * Loads the student's groups of notices and lets each switch be moved on its own. `MessageSetPage`
 * fetches them, `Switches` holds them as state, and `CategoryRows` draws a category with its
 * parts. A press travels up through `onToggle` to `toggleStatus`, which asks the server first and
 * changes the state after it agrees.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { toast } from '#/core/toast/toast';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import {
  type Category,
  type Group,
  idToSend,
  type SubCategory,
  withSwitch,
} from './messageSwitches';
import { SwitchItem } from './SwitchItem';

/**
 * `||` also replaces an empty message, so a failure never shows a blank toast. Loading and
 * switching share it.
 */
const showFailure = (message: string) => toast.error(message || '访问错误');

/** Which notices the student gets. */
export function MessageSetPage() {
  const { data, status, reload } = useAnswer('mine', () => api.getMySetting<Group[]>(), {
    spinsAgain: true,
    onFail: showFailure,
  });
  return (
    <Page title="消息设置" status={status} onRefresh={reload}>
      {data && <Switches stored={data} />}
    </Page>
  );
}

/** A switch moves once the server has agreed. */
function Switches({ stored }: { stored: Group[] }) {
  // `stored` is only the starting value: while this component stays mounted, a new `stored`
  // doesn't replace the groups.
  const [groups, setGroups] = useState(stored);

  // `part` is null when the category's own switch was pressed. `open` is the state that is wanted,
  // not the present one.
  const toggleStatus = async (category: Category, part: SubCategory | null, open: 0 | 1) => {
    const { code, message } = await api.editMySetting({
      cate_id: idToSend(category, part, open),
      action: open ? 'open' : 'close',
    });
    // Nothing has moved yet, so a refusal needs no undoing.
    if (code !== 0) {
      showFailure(message);
      return;
    }
    // Other switches may have moved meanwhile.
    const change = (one: Category) => (one.id === category.id ? withSwitch(one, part, open) : one);
    // The category is looked up by id in every group, so an id that stood in two groups would
    // change in both. A group without `children` stays without them.
    setGroups((now) => now.map((group) => ({ ...group, children: group.children?.map(change) })));
  };

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {groups.map(({ name, children }) => (
        <Fragment key={name}>
          <Text style={styles.heading}>{name}</Text>
          <View style={styles.card}>
            {children?.map((category, index) => (
              <CategoryRows
                key={category.id}
                category={category}
                isLast={index === children.length - 1}
                onToggle={(part, open) => toggleStatus(category, part, open)}
              />
            ))}
          </View>
        </Fragment>
      ))}
      <BottomSafeSpacer backgroundColor="transparent" />
    </ScrollView>
  );
}

type CategoryProps = {
  category: Category;
  isLast: boolean;
  /**
   * Null stands for the category itself.
   */
  onToggle: (part: SubCategory | null, open: 0 | 1) => void;
};

function CategoryRows({ category, isLast, onToggle }: CategoryProps) {
  const { name, open, children } = category;
  // As text, 0 and "0" both count as off. Everything else counts as on, a missing value included.
  const isOn = String(open) !== '0';
  // A category that is on keeps its line even at the end of the card, because its parts follow.
  // With `isLast` true and `open` 0 there are no parts below, and the line goes too.
  return (
    <>
      <View style={[styles.row, (isOn || !isLast) && styles.line]}>
        <Text style={styles.name}>{name}</Text>
        <SwitchItem label={name} status={open} toggleSwitch={(wanted) => onToggle(null, wanted)} />
      </View>
      {isOn &&
        children?.map((part) => (
          <View key={part.id} style={[styles.row, styles.part, styles.line]}>
            <Text style={styles.partName}>{part.name}</Text>
            <SwitchItem
              label={part.name}
              status={part.open}
              toggleSwitch={(wanted) => onToggle(part, wanted)}
            />
          </View>
        ))}
    </>
  );
}

/**
 * A heading's `lineHeight` equals its `height`, which centres the text; change both together.
 * `overflow: 'hidden'` clips the rows to the card's round corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  heading: { height: 34, marginTop: 6, fontSize: 13, lineHeight: 34, color: colors.faint },
  card: { borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 40,
    marginHorizontal: 14,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  part: { paddingLeft: 12 },
  partName: { fontSize: 13, lineHeight: 18, color: colors.text },
});
