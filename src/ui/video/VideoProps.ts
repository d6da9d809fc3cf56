import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoLoad = {
  /** In seconds, as are all times here. */
  duration: number;
  naturalSize: { width: number; height: number; orientation: 'landscape' | 'portrait' };
};

export type VideoProgress = {
  currentTime: number;
  /** Loaded up to here. */
  playableDuration: number;
  seekableDuration: number;
};

export type VideoControl = { seek: (time: number) => void };

export type VideoProps = {
  uri: string;
  /** False plays as soon as something has loaded. */
  paused?: boolean;
  rate?: number;
  muted?: boolean;
  repeat?: boolean;
  /** Whole within its box, or filling it. */
  resizeMode?: 'contain' | 'cover';
  /** Goes on while another app is in front. */
  playsInBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoControl>;
  onLoad?: (load: VideoLoad) => void;
  /** About four times a second while it plays. */
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: () => void;
  /** Browsers refuse to play sound on a page that nobody has touched yet. */
  onRefused?: () => void;
};
