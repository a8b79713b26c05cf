import { addressKind } from './addressKind';
import type * as phone from './openAddress';
import { tell } from './stand-ins/told';

/** A click on a link is not held back as a window out of nowhere, and serves telephone and mail as well. */
export const openAddress: typeof phone.openAddress = async (address) => {
  const kind = addressKind(address);
  if (!kind) return;
  tell('addresses', address);
  const link = document.createElement('a');
  link.href = address;
  link.rel = 'noopener noreferrer';
  if (kind === 'page') link.target = '_blank';
  link.click();
};
