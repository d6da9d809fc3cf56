/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

type SampleFile = { Sample: ComponentType };

/**
 * Sample pages of the kit: `/demo?sample=layers` shows `e2e/samples/layers.tsx` in place of the screen. Only
 * the bundle for the browser tests holds them; in all others the bundler drops this branch.
 */
const files =
  process.env.EXPO_PUBLIC_SAMPLES === '1'
    ? require.context('../../e2e/samples', false, /\.tsx$/)
    : null;

export function sampleOf(params: object | undefined): ComponentType | null {
  if (!files || !params || !('sample' in params)) return null;
  return files<SampleFile>(`./${params.sample}.tsx`).Sample;
}
