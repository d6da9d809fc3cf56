import { IntegralUrlPrefix } from '#/api/clientConfig';

/** Only the test environment keeps the points site in a folder: the students' has a host of its own. */
export const isEmploymentReport = (address: string): boolean =>
  address.includes('integral/employmentReport') ||
  address.startsWith(`${IntegralUrlPrefix()}/employmentReport`);
