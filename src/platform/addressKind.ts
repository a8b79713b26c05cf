/** What may be opened of addresses that come from outside: web pages, and numbers or mailboxes to write to. */
export function addressKind(address: string) {
  if (/^https?:\/\//i.test(address)) return 'page';
  if (/^(tel|mailto|sms):/i.test(address)) return 'contact';
  return undefined;
}
