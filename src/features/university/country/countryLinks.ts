/*
 * Builds the press handlers of a country's page, each of which posts a click record and then
 * navigates. `open` does both at once, while `list` takes a route, its query and a click id and
 * returns a handler that waits for the press.
 */
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { type AddressParams, addressTo, type ScreenName } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';

/**
 * Where a country's page leads.
 * @param routeId the country as the address named it, if it did: records say it so
 */
export function countryLinks(country: Id, routeId: Id, postAnalyticsData: PostRecord) {
  const open = (address: string, button_id: number, related_id?: Id) => {
    postAnalyticsData({ button_id, related_id });
    newRouteTo(address);
  };
  // The address is built on the press, not when the links are made. The query names the country by
  // `country`, the record by routeId.
  const list =
    <Name extends ScreenName>(
      route: Name,
      query: AddressParams<Name>,
      click: number = ClickTypes.MoreArticle,
    ) =>
    () =>
      open(addressTo(route, query), click, routeId);

  return {
    open,
    // This record goes out without a related id, unlike those made through `list`.
    findTab: () => open('apply', ClickTypes.BottomUniv),
    schools: list('innertab', { tab: 0, area_id: country }),
    programmes: list('innertab', { tab: 1, area_id: country }),
    cases: list('innertab', { tab: 2, area_id: country }),
    reports: list('report', { city: country }, ClickTypes.Report),
    articles: list('articlelist', { country_id: country, infotype: 2 }),
  };
}

export type CountryLinks = ReturnType<typeof countryLinks>;
