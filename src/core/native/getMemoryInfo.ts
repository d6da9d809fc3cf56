type Heap = { usedJSHeapSize?: number | null; totalJSHeapSize?: number | null };

/** How full the script's heap is. Phones and Chromium tell; other browsers don't. */
export function getMemoryInfo(): { usageRatio: number } | undefined {
  const { memory } = performance as { memory?: Heap };
  if (!memory?.totalJSHeapSize) return undefined;
  return { usageRatio: (memory.usedJSHeapSize ?? 0) / memory.totalJSHeapSize };
}
