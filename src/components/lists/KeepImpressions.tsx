import { createContext, type ReactNode, use } from 'react';

type Keys = Set<string>;

/** Of the nearest list that reports impressions: for each of its rows, what the list inside that row has reported. */
export const ReportedInRows = createContext<WeakMap<object, Keys> | null>(null);
export const ReportedHere = createContext<Keys | null>(null);

/** Around a row that holds a list. Scrolled far away it is unmounted; back again, it does not report the same items twice. */
export function KeepImpressions({ row, children }: { row: object; children: ReactNode }) {
  const rows = use(ReportedInRows);
  return <ReportedHere value={rows && keysOf(row, rows)}>{children}</ReportedHere>;
}

function keysOf(row: object, rows: WeakMap<object, Keys>) {
  const keys = rows.get(row) ?? new Set<string>();
  rows.set(row, keys);
  return keys;
}
