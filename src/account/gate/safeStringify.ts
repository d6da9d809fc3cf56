/** Any value as JSON, also what JSON can't hold: the phone's modules reject with objects of every kind. */
export function safeStringify(value: unknown): string {
  const seen = new WeakSet<object>();
  try {
    const text = JSON.stringify(value, (_key, part: unknown) => {
      if (typeof part === 'bigint') return String(part);
      if (typeof part === 'function') return `[Function ${part.name || 'anonymous'}]`;
      if (typeof part !== 'object' || part === null) return part;
      if (seen.has(part)) return '[Circular]';
      seen.add(part);
      return part;
    });
    return text ?? String(value);
  } catch {
    return String(value);
  }
}
