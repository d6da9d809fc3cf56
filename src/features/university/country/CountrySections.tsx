/*
 * Lays out the white panel as a stack of titled sections, with strips of cards that scroll
 * sideways among them. The country's data comes in whole as a prop; the state here is just the two
 * chosen categories and whether the later sections are drawn yet. A strip gets its cards as
 * children, the way to its whole list from links, and a shared test for a pull past its end. Cards
 * open their pages through links.open.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePullPastEnd } from '#/cards/detail/usePullPastEnd';
import { PD_20 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { colors, radii } from '#/ui/theme';
import { CardStrip } from './CardStrip';
import { CategoryChips } from './CategoryChips';
import type { CountryHomeData } from './CountryHomeData';
import { ArticleItem, CaseItem, MajorItem, ReportItem, UnivItem } from './countryCards';
import type { CountryLinks } from './countryLinks';
import { FlowItem } from './FlowItem';
import { inGroupsOf } from './inGroupsOf';
import { PromiseGrid, type ServicePromise } from './PromiseGrid';
import { Section } from './Section';

type Props = { country: CountryHomeData; promises: readonly ServicePromise[]; links: CountryLinks };

/** The sections below the first screens are drawn so much later. */
const DEFERRED = 300;

/** The white panel of a country's page. */
export function CountrySections({ country, promises, links }: Props) {
  const { univs, majors, reports, articles, offers, flow } = country;
  const { open } = links;
  // An empty name still leaves titles that read well, such as 热门院校 alone.
  const name = country.cname ?? '';
  const [programmeClass, setProgrammeClass] = useState(0);
  // It is also the key of the strip of cases, so that another category mounts a fresh strip, which
  // starts again from its first batch of cards.
  const [caseClass, setCaseClass] = useState(0);
  const [isWhole, setWhole] = useState(false);
  // The empty list starts the timer once a mount, and what clock.after returns serves as the
  // effect's clean-up.
  useEffect(() => clock.after(DEFERRED, () => setWhole(true)), []);
  // Made once and spread into the strips, because a hook can't be called inside the sections that
  // are drawn conditionally.
  const pull = { isPulledPastEnd: usePullPastEnd(80) };

  // False until the timer fires, which React draws as nothing. After that the reports' section
  // appears only if there are reports, while the others keep their headings even with empty lists.
  // Articles go three to a card, and the card's key is the id of the first.
  const deferred = isWhole && (
    <>
      {reports?.length ? (
        <Section title={`${name}录取报告`}>
          <CardStrip {...pull} tailHeight={114} onMore={links.reports}>
            {reports.map((report) => (
              <ReportItem key={report.report_id} data={report} open={open} />
            ))}
          </CardStrip>
        </Section>
      ) : null}
      <Section title={`${name}留学资讯`}>
        <CardStrip {...pull} tailHeight={294} onMore={links.articles}>
          {inGroupsOf(3, articles).map((group) => (
            <ArticleItem key={group[0]?.article_id} data={group} open={open} />
          ))}
        </CardStrip>
      </Section>
      <Section title={`${name}成功案例`}>
        <CategoryChips categories={offers} chosen={caseClass} onChoose={setCaseClass} />
        <CardStrip key={caseClass} {...pull} tailHeight={190} onMore={links.cases}>
          {offers?.[caseClass]?.list?.map((one) => (
            <CaseItem key={one.id_news} data={one} open={open} />
          ))}
        </CardStrip>
      </Section>
      <Section title={`${name}服务流程`}>
        {flow?.map((step, index) => (
          <FlowItem key={step.step} data={step} index={index} isLast={index === flow.length - 1} />
        ))}
      </Section>
      <Section title={`${name}服务保障`}>
        <PromiseGrid promises={promises} />
      </Section>
    </>
  );

  // The sections written out here are drawn at once, before the deferred ones. Programmes go four
  // to a card, so a category of eight makes two cards. A category without a list passes undefined
  // to inGroupsOf.
  return (
    <View style={styles.panel}>
      <Section title={`为什么选择${name}`}>
        <Image source={country.pic} style={styles.picture} />
        <MutiRowText btnType={2} viewStyle={styles.reason}>
          {country.reason ?? ''}
        </MutiRowText>
      </Section>
      <Section title={`${name}热门院校`}>
        <CardStrip {...pull} tailHeight={158} onMore={links.schools}>
          {univs?.map((school) => (
            <UnivItem key={school.id} data={school} open={open} />
          ))}
        </CardStrip>
      </Section>
      <Section title={`${name}热门专业`}>
        <CategoryChips categories={majors} chosen={programmeClass} onChoose={setProgrammeClass} />
        <CardStrip {...pull} tailHeight={380} onMore={links.programmes}>
          {inGroupsOf(4, majors?.[programmeClass]?.list).map((group) => (
            <MajorItem key={group[0]?.major_id} data={group} open={open} />
          ))}
        </CardStrip>
      </Section>
      {deferred}
      <BottomSafeSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingBottom: 30,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  picture: { height: 189, marginHorizontal: PD_20, borderRadius: radii.m },
  reason: { marginTop: 14, marginHorizontal: PD_20 },
});
