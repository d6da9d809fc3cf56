/*
 * Shows the signed-in student's own university as an embedded web page, or a notice in its place.
 * MyCollege looks for a token in the user store: without one it offers the login, with one it
 * mounts Checked, which asks the server for the college's id. readCheck folds the reply into an
 * id, 0 or null, and Checked picks the view from the loading status first and the id second.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { useUserStore } from '#/core/state/useStores';
import { EmbeddedWebView } from '#/features/web';
import { collegePageUrl } from '#/navigation/collegePageUrl';
import { newRouteTo } from '#/navigation/newRouteTo';
import { School } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useLoaded } from '#/ui/page/useLoaded';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = { onShowAll: () => void };
/**
 * The id goes through Number, so '12' becomes 12, while a missing or non-numeric id ends as 0, as
 * does a reply with another failing code.
 */
type Check = { id?: Id | null };

/** 0: the college isn't recorded. Null: nobody knows. */
const readCheck = ({ code, data }: ApiResponse<Check>) =>
  code === NO_REPLY ? null : (code === 0 && Number(data?.id)) || 0;

/** The page of the student's own university. */
export const MyCollege = observer(function MyCollege({ onShowAll }: Props) {
  // The key on id_guest gives another account a fresh Checked with no state left from the last
  // one. The profile travels as JSON, so it is compared by content, not by object identity.
  const { info } = useUserStore();
  return info?.token ? (
    <Checked key={info.id_guest} profile={JSON.stringify(info)} onShowAll={onShowAll} />
  ) : (
    <Notice text="登录后查看我的高校信息" button="马上登录" onPress={() => newRouteTo('login')} />
  );
});

/** Checks again whenever the profile changes. */
function Checked({ profile, onShowAll }: Props & { profile: string }) {
  const {
    value: id,
    status,
    reload,
  } = useLoaded(() => api.getCollegeId<Check>().then(readCheck), {
    question: profile,
    keepsShown: true,
  });
  // Loading and error have to be ruled out before the id is read, or the notice below would tell
  // the student that the college isn't recorded.
  if (status === 'loading') return null;
  if (status === 'error') return <LoadingView loadingStatus="error" onRefresh={reload} />;
  // An id of 0 is falsy and falls through to the notice. The key makes a new web view when the id
  // changes.
  if (id) return <EmbeddedWebView key={id} url={collegePageUrl(id)} />;
  return (
    <Notice
      text="阿哦，您的本科学校暂未收录，看看其他高校留学数据吧～"
      button="去看看"
      onPress={onShowAll}
    />
  );
}

const Notice = ({
  text,
  button,
  onPress,
}: {
  text: string;
  button: string;
  onPress: () => void;
}) => (
  <Touchable onPress={onPress} style={styles.notice}>
    <School size={64} strokeWidth={1} color="#B8CDF5" />
    <Text style={styles.text}>{text}</Text>
    <Text style={styles.button}>{button}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 18, paddingBottom: 100 },
  text: {
    marginHorizontal: 60,
    fontSize: 15,
    lineHeight: 26,
    textAlign: 'center',
    color: colors.text,
  },
  button: {
    paddingHorizontal: 32,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: colors.link,
    borderRadius: radii.s,
    fontSize: 15,
    lineHeight: 20,
    color: colors.link,
  },
});
