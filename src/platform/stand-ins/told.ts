const LONGEST = 500;

/** What the stand-ins of outside services were told on staging, oldest first: for journeys and people in the developer tools. */
export const told: Record<string, unknown[][]> = {};

export function tell(service: string, ...what: unknown[]) {
  if (!isStaging) return;
  const list = (told[service] ??= []);
  list.push(what);
  if (list.length > LONGEST) list.shift();
}
