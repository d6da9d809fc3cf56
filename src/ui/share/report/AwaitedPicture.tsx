import type { ImageStyle, StyleProp } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Picture } from '#/ui/pictures/Picture';
import { useAwaited } from './pendingPictures';

type Props = ({ path: string } | { uri: string }) & { style: StyleProp<ImageStyle> };

/** A picture, mostly of the content host, stretched to its box. A report around it waits for it. */
export function AwaitedPicture({ style, ...source }: Props) {
  const uri = 'uri' in source ? source.uri : contentUrl(source.path);
  const done = useAwaited(uri);
  return <Picture source={{ uri }} contentFit="fill" style={style} onLoad={done} onError={done} />;
}

/** The same for a school's logo, which is shown whole and has a stand-in. */
export function AwaitedLogo({ uri, style }: { uri?: string | null; style: ImageStyle }) {
  const address = uri || contentUrl('rank21/univ-default.png');
  const done = useAwaited(address);
  return (
    <CacheImage
      key={address}
      source={{ uri: address }}
      resizeMode="contain"
      style={style}
      onSuccess={done}
      onError={done}
    />
  );
}
