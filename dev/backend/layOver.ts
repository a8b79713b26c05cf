/** Part of a record, as deep as one likes; null takes a member away. */
export type Patch<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [K in keyof T]?: Patch<T[K]> | null }
    : T;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays a patch over a record, member by member. Lists are replaced whole. */
export function layOver<T extends object>(target: T, patch: Patch<NoInfer<T>>) {
  const record = target as Record<string, unknown>;
  for (const [name, value] of Object.entries(patch)) {
    const known = Object.hasOwn(record, name) ? record[name] : undefined;
    if (value === null) delete record[name];
    else if (isRecord(value)) record[name] = layOver(isRecord(known) ? known : {}, value);
    else record[name] = value;
  }
  return target;
}
