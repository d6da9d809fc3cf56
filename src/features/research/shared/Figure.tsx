import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { AutoImage } from '#/ui/pictures/AutoImage';

type Props = {
  /** On the content host. */
  path: string;
  /** By how much it is narrower than the screen. */
  less: number;
  alt: string;
};

/** A picture that is content itself, as high as its own proportions say. */
export const Figure = ({ path, less, alt }: Props) => (
  <AutoImage
    source={{ uri: contentUrl(path) }}
    accessibilityLabel={alt}
    width={WIDTH - less}
    style={{ alignSelf: 'center' }}
  />
);
