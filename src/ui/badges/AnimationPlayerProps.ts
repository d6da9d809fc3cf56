type Handle = { x: number[]; y: number[] };

export type Step = { t: number; s: number[]; o?: Handle; i?: Handle };

/** A value that stays, or its steps by frames. */
export type Track = { k: number | (number | Step)[] };

/** A Lottie document whose layers are pictures, the first on top. */
export type AnimationDocument = {
  v: string;
  /** Frames a second, the first one and the one after the last. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: { id: string; w: number; h: number; p: string }[];
  layers: {
    ind: number;
    refId: string;
    /** Opacity, rotation, position, anchor and scale. */
    ks: Record<'o' | 'r' | 'p' | 'a' | 's', Track>;
  }[];
};

export type AnimationPlayerProps = {
  source: AnimationDocument;
  autoPlay: boolean;
  loop: boolean;
};
