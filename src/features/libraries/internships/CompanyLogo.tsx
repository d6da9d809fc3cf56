/*
 * Shows a company's logo in a square box and falls back to a default picture when there is no
 * address or loading fails.
 */
import { useState } from 'react';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { Picture } from '#/ui/pictures/Picture';
import { radii } from '#/ui/theme';

export function CompanyLogo({ uri, size }: { uri?: string | null; size: number }) {
  // Keeps the failed address, not a flag, so a new `uri` gets its own try.
  const [failed, setFailed] = useState<string | null>();
  const box = { width: size, height: size };
  const address = uri && uri !== failed ? uri : contentUrl('rank21/default.png');
  return (
    <Picture
      source={optimizedImage(address, box)}
      contentFit="contain"
      onError={() => setFailed(uri)}
      style={[box, { borderRadius: radii.m }]}
    />
  );
}
