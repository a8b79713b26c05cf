/** What the token endpoints take: a form, from a customer, without a token. */
export const tokenForm = (fields: Record<string, string | number>) => ({
  excludeAuth: true,
  headers: { 'Content-Type': 'application/x-www-form-urlencoded', 'X-User-Type': 'Customer' },
  payload: Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&'),
});
