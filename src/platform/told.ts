const LONGEST = 500;

/** What the stand-ins of outside services were told, oldest first: for journeys and people in the developer tools. */
export const told: Record<string, unknown[][]> = {};

export function tell(service: string, ...what: unknown[]) {
  const list = (told[service] ??= []);
  list.push(what);
  if (list.length > LONGEST) list.shift();
}
