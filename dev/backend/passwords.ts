import { randomBytes, scryptSync } from 'node:crypto';

/** Opens every demo account. */
export const DEMO_PASSWORD = process.env.DEMO_PASSWORD ?? 'basket1';

/** What is kept of a password that somebody typed: 'salt:hash'. */
export const sealPassword = (password: string, salt = randomBytes(16).toString('hex')) =>
  `${salt}:${scryptSync(password, salt, 32).toString('hex')}`;

export const isPassword = (password: string, sealed?: string) =>
  sealed ? sealPassword(password, sealed.split(':')[0]) === sealed : password === DEMO_PASSWORD;
