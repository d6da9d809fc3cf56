import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '#/ui/pictures/CacheImage';

const DEFAULT_LOGO = contentUrl('rank21/univ-default.png');

/** The server sometimes puts its own host before the whole address of the default logo. */
export function RankedLogo({ logo, size }: { logo?: string | null; size: number }) {
  const uri = !logo || logo.includes(DEFAULT_LOGO) ? DEFAULT_LOGO : logo;
  return <CacheImage key={uri} source={{ uri }} style={{ width: size, height: size }} />;
}
