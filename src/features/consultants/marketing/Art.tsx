import type { ImageStyle } from 'react-native';
import { globals } from '#/core/settings/globals';
import { Picture } from '#/ui/pictures/Picture';
import { artwork } from '../artwork';

type Props = { name: string; width: number; height?: number; style?: ImageStyle };

/** A picture of the marketing design, which changes without a release. A square without a `height`. */
export const Art = ({ name, width, height = width, style }: Props) => (
  <Picture
    source={`${artwork(`mt/${name}`)}?t=${globals.CACHE_TIME}`}
    style={[{ width, height }, style]}
  />
);
