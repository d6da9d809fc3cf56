import type { Id } from '#/api/catalogue/Id';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { toQueryString } from '#/core/addresses/queryString';
import { globals } from '#/core/settings/globals';
import { newRouteTo } from '#/navigation/newRouteTo';

export const UK_FIGURES_SOURCE =
  '*依据英国《信息自由法》，公民享有向公共机构索取记录信息的权利。该数据为Orvane留学通过官方问询平台联系英国各院校招生办公室所获的申请与录取数据。';

/** A British programme's applications and admissions of all years. */
export const openUkFigures = (id: Id) =>
  newRouteTo(
    `${IntegralUrlPrefix()}/ukAcceptedData?${toQueryString({ id, t: globals.CACHE_TIME })}`,
  );
