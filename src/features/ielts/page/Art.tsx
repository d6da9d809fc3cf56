import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW } from '#/core/device/layout';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';

/** A bare file name lies in the folder that holds most of this feature's pictures. */
export const artUrl = (name: string) =>
  contentUrl(name.includes('/') ? name : `mobile/default/${name}`);

type Props = {
  name: string;
  /** Of a square. */
  size?: number;
  style?: StyleProp<ImageStyle>;
};

/** A picture of the content host. Unlike `CacheImage` it follows a change of its name. */
export const Art = ({ name, size, style }: Props) => (
  <Picture
    source={artUrl(name)}
    contentFit="contain"
    style={[size !== undefined && { width: adaptW(size), height: adaptW(size) }, style]}
  />
);

const WHOLE = { width: '100%', height: '100%' } as const;

type BackdropProps = { name: string; fit?: 'fill' | 'cover'; onLoad?: () => void };

/** Fills its parent, with the padding, which phones leave out of a percentage. */
export const Backdrop = ({ name, fit = 'fill', onLoad }: BackdropProps) => (
  <PlainView style={StyleSheet.absoluteFill}>
    <Picture source={artUrl(name)} contentFit={fit} style={WHOLE} onLoad={onLoad} />
  </PlainView>
);
