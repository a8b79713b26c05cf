/** Do two records hold the same values? Looks one level deep; anything missing equals anything missing. */
export function isEqual(a: unknown, b: unknown) {
  if (!a || !b) return !a === !b;
  if (typeof a !== 'object' || typeof b !== 'object') return false;
  const entries = Object.entries(a);
  return (
    entries.length === Object.keys(b).length &&
    entries.every(([key, value]) => value === (b as Record<string, unknown>)[key])
  );
}
