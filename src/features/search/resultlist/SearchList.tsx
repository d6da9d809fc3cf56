/*
 * Shows the full result list of one kind, reached from a section of the result page. The route
 * gives the kind, the word and the school, and the filter is read from handOver, where it waits
 * under the kind. The list is mounted once that read is done. Touching or clearing the search box
 * goes back instead of editing here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { toast } from '#/core/toast/toast';
import type { ListFilterQuery } from '#/filters/types';
import type { ScreenProps } from '#/navigation/screenProps';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { colors } from '#/ui/theme';
import { FEEDBACK_SCENE, FeedbackButton } from '../FeedbackButton';
import { NewSearchBar } from '../page/NewSearchBar';
import { handOver } from '../store/handOver';
import { kindOf } from '../store/listKinds';
import { ResultList } from './ResultList';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    searchlistv2: { type?: Id; keyword?: string; univ_id?: Id; coll_type?: Id };
  }
}

/**
 * Shows the server's message as an error when the code is not 0. It returns nothing, which lets it
 * serve directly as an effect without a cleanup.
 */
function getCheckdata() {
  void api
    .getCheckdata(FEEDBACK_SCENE)
    .then(({ code, message }) => code !== 0 && toast.error(message));
}

/** All results of one kind. The word is changed on the screen below. */
export function SearchList({ route: { params } }: ScreenProps<'searchlistv2'>) {
  // Without a known kind the effect below stops early and no list is drawn; the search bar and the
  // feedback button remain.
  const kind = kindOf(params.type);
  const keyword = String(params.keyword ?? '');
  const goBack = useGoBack();
  const analytics = usePostAnalysisData(PageNames.SearchList, params.type);
  useVisit(analytics.postAnalyticsData);
  useEffect(getCheckdata, []);
  useFocusEffect(getCheckdata);

  // Undefined means that the read is still running, while { query: undefined } means that it ended
  // without a filter. ResultList takes its first state from query when it mounts, so it must not
  // be mounted before the answer is in.
  const [section, setSection] = useState<{ query?: ListFilterQuery }>();
  useEffect(() => {
    if (!kind) return;
    void handOver.read(kind).then((query) => setSection({ query }));
    // The filter is dropped on leaving or on a change of kind, so that a later visit does not pick
    // up an old one.
    return () => handOver.remove(kind);
  }, [kind]);

  return (
    <View style={styles.page}>
      <NewSearchBar
        value={keyword}
        isShowSearch={false}
        leftClick={goBack}
        // The cross that empties the box.
        onChange={goBack}
        onFocus={() => {
          // The box has just taken the focus, so the keyboard is put away before the screen goes.
          Keyboard.dismiss();
          goBack();
        }}
      />
      {kind && section && (
        <ResultList
          kind={kind}
          keyword={keyword}
          coll_type={Number(params.coll_type) || 1}
          query={section.query}
          analytics={analytics}
        />
      )}
      <BottomSafeSpacer />
      <FeedbackButton keyword={keyword} post={analytics.postAnalyticsData} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
