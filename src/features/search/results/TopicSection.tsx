import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { SpecialTopics } from '#/cards/news/SpecialTopics';
import type { SearchResultStore } from '../store/SearchResultStore';
import { SectionHead } from './SectionHead';

type Props = { store: SearchResultStore };

const PAGE = { id: PageNames.SearchResultV2 };

export const TopicSection = observer(function TopicSection({ store }: Props) {
  return (
    <View style={{ paddingBottom: 10 }}>
      <SectionHead title="专题合集" keyword={store.keyword} />
      {store.found.specialTopics.map((topic) => (
        <SpecialTopics
          key={topic.id}
          data={topic}
          pageInfo={PAGE}
          onCallBack={() => store.countReading(topic.id)}
        />
      ))}
    </View>
  );
});
