import { Image } from 'expo-image';
import { Component } from 'react';
import { type ImageStyle, StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Picture } from './Picture';
import { CONTENT_FIT, type ResizeMode } from './PictureSource';

/** The view never asks whether a kept picture is still good, so "web" keeps none. */
const POLICY = { immutable: 'memory-disk', web: 'none', cacheOnly: 'memory-disk' } as const;

type Source =
  number | { uri?: string | null; headers?: Record<string, string>; cache?: keyof typeof POLICY };

type Props = {
  source?: Source;
  style?: ImageStyle;
  resizeMode?: ResizeMode;
  onSuccess?: () => void;
  onError?: () => void;
};

const addressOf = (source?: Source) => (typeof source === 'object' && source.uri) || '';

/**
 * A logo, avatar or cover; the default university picture takes the place of one that fails. Long lists draw
 * dozens of them, so a mounted one keeps its first address and its style: give it a `key` wherever they can
 * change.
 */
export class CacheImage extends Component<Props, { uri: string }> {
  static readonly cache = { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' } as const;

  override state = { uri: addressOf(this.props.source) };

  override shouldComponentUpdate({ source }: Props, { uri }: { uri: string }) {
    const address = addressOf(source);
    return address !== addressOf(this.props.source) || address !== uri;
  }

  private readonly onError = () => {
    if (!addressOf(this.props.source)) return;
    this.setState({ uri: contentUrl('rank21/univ-default.png') });
    this.props.onError?.();
  };

  override render() {
    const { source, style, resizeMode } = this.props;
    const { headers, cache = 'immutable' }: Exclude<Source, number> =
      typeof source === 'object' ? source : {};
    const address = addressOf(source);
    const isRemote = address.includes('http');
    const local = typeof source === 'object' ? { ...source, uri: source.uri ?? undefined } : source;
    // Without an address the library's view leaves the frame of a broken picture in browsers.
    const Shown = isRemote || (typeof source === 'object' && !address) ? Picture : Image;
    return (
      <Shown
        source={isRemote ? { uri: this.state.uri || address, headers } : local}
        cachePolicy={POLICY[cache]}
        contentFit={resizeMode && CONTENT_FIT[resizeMode]}
        style={isRemote ? style : [style, styles.local]}
        onLoad={() => this.props.onSuccess?.()}
        onError={this.onError}
      />
    );
  }
}

const styles = StyleSheet.create({ local: { backgroundColor: 'transparent' } });
