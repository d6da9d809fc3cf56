/*
 * Builds the ordered list of sections for a case's page from the record and a few handlers of the
 * page. Each entry has a fixed id and name, and its view is falsy when the record has nothing for
 * it, so the list keeps its length and order. The teacher is settled first by servingTeacher, and
 * the other conditions stand beside their views.
 */
import type { ReactElement } from 'react';
import type { DetailSection } from '#/ui/detail/DetailPage';
import { SectionBox } from '#/ui/detail/SectionBox';
import { AllOffers } from './AllOffers';
import { CaseAdviserCard } from './CaseAdviserCard';
import { CaseHead } from './CaseHead';
import { servingTeacher } from './caseRules';
import { Experiences } from './Experiences';
import { OfferSection } from './OfferSection';
import { RelatedCollections } from './RelatedCollections';
import type { SectionProps } from './SectionProps';
import { Stories } from './Stories';

/**
 * What the sections need beyond SectionProps. Only the teacher's card and the offer get these
 * handlers.
 */
type Page = {
  askTeacher: (isBody: boolean) => void;
  enlarge: (address: string) => void;
  /** Heads the further cases. */
  cases: ReactElement | null;
};

/** A case's page from top to bottom. */
export function caseSections(props: SectionProps, page: Page): DetailSection[] {
  const { detail } = props;
  const { avatar_news, all_offer } = detail;
  const teacher = servingTeacher(detail);
  // A view may come out as null, undefined, false, '' or 0, so it must be tested for truth and not
  // against null. One offer is not enough for 全部Offer, because that section needs at least two.
  return [
    { id: 1, name: '录取详情', view: <CaseHead {...props} /> },
    {
      id: 2,
      name: '服务导师',
      view: teacher && (
        <SectionBox title="服务导师">
          <CaseAdviserCard all={detail} data={teacher} gotoClue={page.askTeacher} />
        </SectionBox>
      ),
    },
    { id: 3, name: '主要经历', view: detail.exp?.length && <Experiences {...props} /> },
    {
      id: 4,
      name: 'Offer展示',
      view: avatar_news && <OfferSection picture={avatar_news} onEnlarge={page.enlarge} />,
    },
    { id: 5, name: '全部Offer', view: (all_offer?.length ?? 0) > 1 && <AllOffers {...props} /> },
    { id: 6, name: '学员故事', view: detail.stories?.length && <Stories {...props} /> },
    {
      id: 7,
      name: '相关合集',
      view: detail.tags_news?.length && <RelatedCollections {...props} />,
    },
    { id: 8, name: '成功案例', view: page.cases },
  ];
}
