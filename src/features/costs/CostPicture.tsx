import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Picture } from '#/ui/pictures/Picture';

type Props = Pick<ComponentProps<typeof Picture>, 'alt' | 'style'> & { name: string };

/** One of the calculator's pictures, stretched to its `style`; without one it is the ground of what it lies in. */
export const CostPicture = ({ name, alt, style = StyleSheet.absoluteFill }: Props) => (
  <Picture
    source={contentUrl(`orv-app/costcalculator/${name}.png`)}
    alt={alt}
    contentFit="fill"
    style={style}
  />
);
