import { makeAutoObservable, observableRef } from 'mobx';
import { appConfig } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import type { Fields } from '#/api/types';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { CaseRecord, UnivListRow } from '#/cards/records';
import { toast } from '#/core/toast/toast';
import type { ListFilterQuery } from '#/filters/types';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import {
  areaLabel,
  getStateWXMinPath,
  listFields,
  restoreFilter,
  type TopicFilter,
} from './featureState';
import type { TopicKind } from './topicKinds';

export type TopicRow = UnivListRow | MajorListRow | CaseRecord;

/** The filter and the list of one topic, for as long as its page is open. */
export class FeatureTopicStore {
  filter: TopicFilter;
  readonly kind: TopicKind;
  readonly topicId: string;
  readonly list: PageLoader<TopicRow, ServerPage<TopicRow>>;

  /** @param params of the route, which may come from a share link */
  constructor(kind: TopicKind, topicId: string, params: Fields) {
    this.kind = kind;
    this.topicId = topicId;
    this.filter = restoreFilter(kind, params);
    this.list = new PageLoader<TopicRow, ServerPage<TopicRow>>({
      load: (page) => {
        if (page === 1) void this.labelArea();
        return api.specialtopics.getSpecialtopicsList(listFields(kind, this.filter, topicId, page));
      },
      read: readPage,
      onAnswer: ({ total }, page) => {
        if (page === 1) toast.text(`共找到${total ?? 0}个${kind.noun}`, 1000);
      },
    });
    makeAutoObservable(
      this,
      { filter: observableRef, kind: false, list: false },
      { autoBind: true },
    );
  }

  get featureState() {
    return getStateWXMinPath(this.kind, this.filter, this.topicId);
  }

  init() {
    this.list.show(this.filter.query);
  }

  /** Takes the whole query that the panel behind a title has confirmed. */
  confirm(query: ListFilterQuery, tab: number, label: string) {
    const isSame = JSON.stringify(query) === JSON.stringify(this.filter.query);
    this.filter = { ...this.filter, query };
    this.label(tab, label);
    if (isSame) void this.list.reload();
    else this.list.show(query);
  }

  /** A link may bring an area without its name. */
  private async labelArea() {
    const { area_id } = this.filter.query;
    if (!area_id || this.filter.tabNames[0]) return;
    const { data } = await appConfig.options();
    if (this.filter.query.area_id === area_id) this.label(0, areaLabel(area_id, data ?? []));
  }

  private label(tab: number, text: string) {
    const tabNames = this.filter.tabNames.map((name, place) => (place === tab ? text : name));
    this.filter = { ...this.filter, tabNames };
  }
}
